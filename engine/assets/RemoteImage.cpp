/*
 * Shows a picture from the network, and shares the pictures loaded last among all RemoteImages.
 * url() takes a kept picture at once, or empties the image and sends a request; the reply is
 * checked, decoded, kept, and shown if its address is still the wanted one. The shared memory has
 * no lock, so url() and the replies must run on one thread.
 */
#include "engine/assets/RemoteImage.h"

#include "engine/assets/decode.h"
#include "engine/assets/limits.h"
#include "engine/log.h"
#include "engine/net/Http.h"

#include <algorithm>
#include <deque>

namespace {

struct Kept {
    std::string url;
    Texture picture;
};

// Keeps the pictures that were loaded last, so that a lobby's banners needn't be downloaded at every visit.
class Memory {
public:
    void keep(const std::string& url, const Texture& picture) {
        pictures.push_back({url, picture});
        // The oldest picture goes first, however often it was found since.
        if (pictures.size() > 20) pictures.pop_front();
    }
    Texture find(const std::string& url) const {
        const auto found = std::ranges::find(pictures, url, &Kept::url);
        return found == pictures.end() ? Texture() : found->picture;
    }

private:
    std::deque<Kept> pictures;
};

Memory& memory() {
    static Memory one;
    return one;
}

// The size is checked before decoding, so that a small file can't claim much memory: 2048 x 1024
// pixels just pass. A file without a usable header counts 0 pixels and goes on to decodePicture,
// which logs the reason.
Texture pictureOf(const HttpReply& reply, const std::string& url) {
    if (reply.outcome != HttpReply::answered || reply.code != 200)
        logLine(url + " can't be had");
    else if (headerOf(reply.body).pixels() > limits::remotePixels)
        logLine(url + " is too large a picture");
    else
        return onOwnPage(decodePicture(reply.body, url));
    return {};
}

}  // namespace

RemoteImage::RemoteImage(std::string url) { this->url(std::move(url)); }

void RemoteImage::url(std::string url) {
    if (url == url_) return;
    url_ = std::move(url);
    texture(memory().find(url_));
    if (texture() || url_.empty()) return;
    sendHttp(scope(), {.url = url_}, [this, asked = url_](const HttpReply& reply) {
        const Texture picture = pictureOf(reply, asked);
        if (!picture) return;
        // Kept even if it is no longer wanted, so that going back to its address needs no second
        // download.
        memory().keep(asked, picture);
        if (asked != url_) return;  // another picture is wanted by now
        texture(picture);
        arrived();
    });
}
