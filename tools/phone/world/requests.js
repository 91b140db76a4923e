// The native side of Expo's fetch.
(phone, { SharedObject, expoModules }) => {
  class NativeResponse extends SharedObject {
    /**
     * Stands in until `NativeRequest.start` puts the real answer here. The getters read through
     * this field, so that one assignment changes status, headers and address together.
     */
    answer = { status: 0, headers: [], url: '' };
    get _rawHeaders() {
      return this.answer.headers;
    }
    get status() {
      return this.answer.status;
    }
    get url() {
      return this.answer.url;
    }
    get statusText() {
      return '';
    }
    get redirected() {
      return false;
    }
    get bodyUsed() {
      return false;
    }
    async startStreaming() {
      // Gives the whole body in one piece, which leaves nothing for `cancelStreaming` to stop.
      return new Uint8Array(this.answer.bytes);
    }
    cancelStreaming() {}
    async arrayBuffer() {
      // If the bytes are a view on a larger buffer, the copy keeps the rest of that buffer out of
      // the result.
      return new Uint8Array(this.answer.bytes).buffer;
    }
    async text() {
      return this.answer.text;
    }
  }
  class NativeRequest extends SharedObject {
    constructor(response) {
      super();
      this.response = response;
    }
    start(url, init, body) {
      return new Promise((done, fail) => {
        const take = (answer) => {
          this.response.answer = answer;
          done(this.response);
        };
        // Replaces the empty `cancel` of the class on this one request, so cancelling has no
        // effect before the start.
        this.cancel = phone.fetch(url, init, body, take, (message) => fail(new Error(message)));
      });
    }
    cancel() {}
  }

  expoModules.ExpoFetchModule = { NativeRequest, NativeResponse };
};
