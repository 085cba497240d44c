#include "media/packs/webp.h"

#include <webp/encode.h>
#include <webp/mux.h>
#include <algorithm>
#include <memory>
#include <stdexcept>

namespace {

struct Part {
    int left, top, right, bottom;
};

// With a clear pixel around what is drawn, so that its edge stays as soft. It begins at even places: a WebP tells no
// others.
Part drawnPart(const std::vector<std::uint32_t>& argb, int columns) {
    const int rows = int(argb.size()) / columns;
    Part part{columns, rows, 0, 0};
    for (int at = 0; at < int(argb.size()); ++at) {
        if (argb[at] >> 24 == 0) continue;
        const int x = at % columns, y = at / columns;
        part = {std::min(part.left, x), std::min(part.top, y), std::max(part.right, x + 1), y + 1};
    }
    if (part.right == 0) return {0, 0, 1, 1};
    return {std::max(0, part.left - 1) & ~1, std::max(0, part.top - 1) & ~1, std::min(columns, part.right + 1),
            std::min(rows, part.bottom + 1)};
}

std::string encoded(const std::vector<std::uint32_t>& argb, int columns, const Part& part) {
    WebPConfig config;
    WebPPicture picture;
    if (!WebPConfigInit(&config) || !WebPPictureInit(&picture)) throw std::runtime_error("Another WebP is installed");
    config.quality = 86, config.method = 4, config.use_sharp_yuv = 1;
    picture.use_argb = 1, picture.argb = const_cast<std::uint32_t*>(&argb[part.top * columns + part.left]);
    picture.argb_stride = columns;
    picture.width = part.right - part.left, picture.height = part.bottom - part.top;

    std::string out;
    picture.custom_ptr = &out;
    picture.writer = [](const std::uint8_t* bytes, std::size_t size, const WebPPicture* of) {
        static_cast<std::string*>(of->custom_ptr)->append(bytes, bytes + size);
        return 1;
    };
    const bool written = WebPEncode(&config, &picture);
    WebPPictureFree(&picture);
    if (!written) throw std::runtime_error("Can't encode a picture: error " + std::to_string(picture.error_code));
    return out;
}

}  // namespace

std::string webpOf(const std::vector<std::uint32_t>& argb, int columns) {
    const int rows = int(argb.size()) / columns;
    const Part part = drawnPart(argb, columns);
    const std::string picture = encoded(argb, columns, part);
    if (part.right - part.left == columns && part.bottom - part.top == rows) return picture;

    const std::unique_ptr<WebPMux, decltype(&WebPMuxDelete)> film(WebPMuxNew(), WebPMuxDelete);
    WebPMuxFrameInfo frame{};
    frame.bitstream = {reinterpret_cast<const std::uint8_t*>(picture.data()), picture.size()};
    frame.x_offset = part.left, frame.y_offset = part.top;
    frame.id = WEBP_CHUNK_ANMF;
    const WebPMuxAnimParams plain{};
    WebPData whole{};
    const bool placed = WebPMuxPushFrame(film.get(), &frame, 0) == WEBP_MUX_OK &&
                        WebPMuxSetAnimationParams(film.get(), &plain) == WEBP_MUX_OK &&
                        WebPMuxSetCanvasSize(film.get(), columns, rows) == WEBP_MUX_OK &&
                        WebPMuxAssemble(film.get(), &whole) == WEBP_MUX_OK;
    const std::string file(reinterpret_cast<const char*>(whole.bytes), whole.size);
    WebPDataClear(&whole);
    if (!placed) throw std::runtime_error("Can't leave out a picture's clear borders");
    return file;
}
