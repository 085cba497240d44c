/*
 * Exchanges lines of text with a server over a wire that never blocks the tick. `send` only
 * appends to a buffer; a timer polls in every tick, writes what the socket takes, reads what has
 * come and passes on each whole line. A failed wire, too much unsent data or an overlong line
 * closes the connection and raises `broken`. If `dial` is set, it supplies the wire in place of a
 * curl socket.
 */
#include "engine/net/Connection.h"

#include <curl/curl.h>

namespace {

// A socket opened by curl. The handle must stay in its multi handle, otherwise it couldn't send.
class SocketWire : public Connection::Wire {
public:
    explicit SocketWire(const Connection::Address& address) {
        // An address such as ::1 needs brackets, since its colons would otherwise run into the
        // port: [::1]:443.
        const bool bare = address.host.find(':') != address.host.npos && !address.host.starts_with('[');
        const std::string host = bare ? "[" + address.host + "]" : address.host;  // IPv6
        const std::string url = (address.tls ? "https://" : "http://") + host + ":" + std::to_string(address.port);
        curl_easy_setopt(handle, CURLOPT_URL, url.c_str());
        // Curl connects, with TLS for https, but sends no request, which leaves the socket to
        // `write` and `read`.
        curl_easy_setopt(handle, CURLOPT_CONNECT_ONLY, 1L);
        curl_easy_setopt(handle, CURLOPT_PROXY, "");  // a proxy for web pages would treat the lines as requests
        curl_easy_setopt(handle, CURLOPT_SSL_ENABLE_ALPN, 0L);
        curl_easy_setopt(handle, CURLOPT_NOSIGNAL, 1L);
        curl_multi_add_handle(multi, handle);
    }

    ~SocketWire() override {
        curl_multi_remove_handle(multi, handle);
        curl_easy_cleanup(handle);
        curl_multi_cleanup(multi);
    }

    // Returns false only on failure. While the socket is still connecting or takes only a part,
    // the rest stays in `unsent` for the next poll.
    bool write(std::string& unsent) override {
        if (!connected() || unsent.empty()) return !failed;
        std::size_t sent = 0;
        const CURLcode code = curl_easy_send(handle, unsent.data(), unsent.size(), &sent);
        unsent.erase(0, sent);
        return code == CURLE_OK || code == CURLE_AGAIN;
    }

    bool read(std::string& incoming) override {
        if (!connected()) return !failed;
        while (incoming.size() <= Connection::longestLine) {
            char bytes[4096];
            std::size_t count = 0;
            const CURLcode code = curl_easy_recv(handle, bytes, sizeof bytes, &count);
            // Success with no bytes means that the other side has closed, so it counts as a
            // failure like an error; only CURLE_AGAIN means that nothing more is there yet.
            if (code != CURLE_OK || count == 0) return code == CURLE_AGAIN;
            incoming.append(bytes, count);
        }
        return true;
    }

private:
    bool connected() {
        if (open || failed) return open;
        int left = 0;
        curl_multi_perform(multi, &left);
        // A message appears once the attempt to connect is over; until then both flags stay false
        // and later calls go on with it.
        if (const CURLMsg* done = curl_multi_info_read(multi, &left)) failed = !(open = done->data.result == CURLE_OK);
        return open;
    }

    CURL* const handle = curl_easy_init();
    CURLM* const multi = curl_multi_init();
    bool open = false, failed = false;
};

}  // namespace

Connection::Dial Connection::dial;

Connection::Connection(Scope& owner, const Address& address)
    : wire(dial ? dial(address) : std::make_unique<SocketWire>(address)),
      scope(owner),
      polling(scope, everyTick, 0, [this] { poll(); }) {
    polling.start();
}

void Connection::send(std::string_view line) {
    if (wire) unsent.append(line).push_back('\n');
}

void Connection::close() {
    polling.stop();
    // One last attempt, so that a line sent just before closing can still go out; what the socket
    // doesn't take now is lost.
    if (wire) wire->write(unsent);
    wire.reset();
}

void Connection::poll() {
    const bool written = wire->write(unsent) && unsent.size() <= mostUnsent;
    // `read` stands first so that it runs even after a failed write, and lines that have already
    // come are still delivered below.
    const bool whole = wire->read(incoming) && written;
    const auto life = scope.lifeline();  // a listener may close the connection or its owner
    // Without a line end, `find` returns npos, which is above the limit too, so the same
    // comparison ends the loop.
    for (std::size_t end; (end = incoming.find('\n')) <= longestLine;) {
        const std::string line = incoming.substr(0, end);
        incoming.erase(0, end + 1);
        received(line);
        if (!life->open || !wire) return;
    }
    if (whole && incoming.size() <= longestLine) return;
    close();
    broken();
}
