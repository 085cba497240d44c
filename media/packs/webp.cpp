/*
 * Encodes a picture as one plain WebP image if a single piece covers it, and otherwise as an
 * animation with one frame for each piece. piecesOf() decides on the pieces, encoded() compresses
 * each, and WebP's mux library joins them on a canvas of the full size.
 */
#include "media/packs/webp.h"

#include "media/packs/pieces.h"

#include <webp/encode.h>
#include <webp/mux.h>
#include <algorithm>
#include <memory>
#include <stdexcept>

namespace {

std::string encoded(const std::vector<std::uint32_t>& argb, int columns, const Piece& piece) {
    WebPConfig config;
    WebPPicture picture;
    if (!WebPConfigInit(&config) || !WebPPictureInit(&picture)) throw std::runtime_error("Another WebP is installed");
    config.quality = 84, config.method = 5, config.use_sharp_yuv = 1;
    config.alpha_quality = 78;   // alpha in 80 steps; with fewer than 64, steps are visible in glows
    config.alpha_filtering = 0;  // filtering takes a fifth of the time and saves only 1 % of the size
    picture.use_argb = 1;
    // Points at the piece's first pixel within the whole picture. The stride of a full row leads
    // from each row of the piece to the next, so nothing is copied.
    picture.argb = const_cast<std::uint32_t*>(&argb[std::size_t(piece.top) * columns + piece.left]);
    picture.argb_stride = columns;
    picture.width = piece.width(), picture.height = piece.height();

    std::string out;
    picture.custom_ptr = &out;
    // WebP may call this several times for one picture, hence the appending. Returning 1 lets it
    // go on; the string travels through `custom_ptr`, since a plain function pointer can't capture
    // it.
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
    const std::vector<Piece> pieces = piecesOf(argb, columns);
    if (pieces[0].width() == columns && pieces[0].height() == rows) return encoded(argb, columns, pieces[0]);

    const std::unique_ptr<WebPMux, decltype(&WebPMuxDelete)> film(WebPMuxNew(), WebPMuxDelete);
    const auto add = [&](const Piece& piece) {
        const std::string picture = encoded(argb, columns, piece);
        // Zeros mean no duration, blending, and no disposal, so earlier pieces stay visible while
        // later ones are added. Offsets in WebP must be even, which piecesOf() ensures.
        WebPMuxFrameInfo frame{};
        frame.bitstream = {reinterpret_cast<const std::uint8_t*>(picture.data()), picture.size()};
        frame.x_offset = piece.left, frame.y_offset = piece.top;
        frame.id = WEBP_CHUNK_ANMF;
        // The 1 makes the mux copy the bytes, since `picture` is gone when this returns.
        return WebPMuxPushFrame(film.get(), &frame, 1) == WEBP_MUX_OK;
    };
    const WebPMuxAnimParams once{.bgcolor = 0, .loop_count = 1};
    WebPData whole{};
    // Assembling comes last, as it needs the frames, the parameters and the canvas size. The first
    // failure skips the remaining steps.
    const bool placed = std::ranges::all_of(pieces, add) &&
                        WebPMuxSetAnimationParams(film.get(), &once) == WEBP_MUX_OK &&
                        WebPMuxSetCanvasSize(film.get(), columns, rows) == WEBP_MUX_OK &&
                        WebPMuxAssemble(film.get(), &whole) == WEBP_MUX_OK;
    const std::string file(reinterpret_cast<const char*>(whole.bytes), whole.size);
    WebPDataClear(&whole);
    // Thrown only after the assembled bytes have been released.
    if (!placed) throw std::runtime_error("Can't put a picture together");
    return file;
}
