// Videos and sounds.
(phone, { SharedObject, SharedRef, expoModules }) => {
  const { later, every, stop } = phone;
  // Seconds of playing time per step of the clock. A player of 10 seconds reaches its end after 40
  // steps.
  const TICK = 0.25;

  /** Plays a video or a sound. `phone.players` has the players that the app hasn't released. */
  class Player extends SharedObject {
    isLoaded = false;
    status = 'loading';
    duration = 10;
    currentTime = 0;
    playing = false;
    loop = false;
    timeUpdateEventInterval = 0;
    constructor(source) {
      super();
      // Takes an object with a `uri` as well as a bare source, and keeps null or undefined as it
      // is.
      this.source = source?.uri ?? source;
      phone.players.add(this);
      this.load();
    }
    load() {
      later(() => {
        // The app may release the player before it has loaded. Then it stays unloaded and sends no
        // events.
        if (!phone.players.has(this)) return;
        this.isLoaded = true;
        this.status = 'readyToPlay';
        this.emit('statusChange', { status: this.status, oldStatus: 'loading' });
        this.emit('sourceLoad', {
          duration: this.duration,
          availableVideoTracks: [{ size: { width: 640, height: 360 } }],
          availableSubtitleTracks: [],
          availableAudioTracks: [],
        });
        this.tellAudio();
      }, 100);
    }
    /**
     * `more` is spread last, so that `advance` can replace `didJustFinish` with true at the end.
     */
    tellAudio(more) {
      this.emit('playbackStatusUpdate', {
        isLoaded: this.isLoaded,
        playing: this.playing,
        currentTime: this.currentTime,
        duration: this.duration,
        didJustFinish: false,
        ...more,
      });
    }
    change(playing) {
      // Without this check a second `play()` would start another clock and lose the handle of the
      // first, which could then no longer be stopped.
      if (this.playing === playing) return;
      this.playing = playing;
      this.emit('playingChange', { isPlaying: playing });
      if (playing) this.clock = every(() => this.advance(), TICK * 1000);
      else stop(this.clock);
    }
    /** A phone's player throws once it is released. */
    use() {
      if (!phone.players.has(this)) throw new Error('The player has been released');
    }
    play() {
      this.use();
      this.change(true);
    }
    pause() {
      this.use();
      this.change(false);
    }
    advance() {
      this.currentTime += TICK;
      // The interval works as a switch: any value but 0 sends the event at each step, every 0.25
      // seconds.
      if (this.timeUpdateEventInterval) this.emit('timeUpdate', { currentTime: this.currentTime });
      if (this.currentTime < this.duration) return;
      // A loop goes on from 0 with its clock running. Otherwise the time stays at the end and the
      // clock stops before `playToEnd` is sent, so listeners already find `playing` false. Playing
      // again without `seekTo` ends at the next step.
      this.currentTime = this.loop ? 0 : this.duration;
      if (!this.loop) this.pause();
      this.emit('playToEnd');
      this.tellAudio({ didJustFinish: true });
    }
    replace(source) {
      this.source = source?.uri ?? source;
      this.load();
    }
    async replaceAsync(source) {
      this.replace(source);
    }
    async seekTo(time) {
      this.currentTime = time;
    }
    async generateThumbnailsAsync() {
      return [Object.assign(new SharedRef(), { width: 640, height: 360 })];
    }
    release() {
      // Uses `change` and not `pause`, which would throw on a second release. The clock has to
      // stop here, or it would go on advancing a player that is gone.
      this.change(false);
      phone.players.delete(this);
    }
    /** Only ends the module's own hold on a sound: it goes on playing. */
    remove() {
      this.use();
    }
  }

  expoModules.ExpoVideo = { VideoPlayer: Player };
  expoModules.ExpoAudio = { AudioPlayer: Player };
};
