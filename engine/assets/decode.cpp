/*
 * Turns the bytes of a file into pixels, a sound, JSON, XML, a font or, failing these, plain
 * bytes. decode() tries the kinds in a fixed order, since some share their first bytes. For a
 * picture, anyHeaderOf reads the claimed size first; once that is within the limit, memory is
 * taken and decodePiece writes each piece straight to its place in it. Whatever the format, the
 * colours end up multiplied by alpha. No state is kept between calls.
 */
#include "engine/assets/decode.h"

#include "engine/assets/limits.h"
#include "engine/log.h"

#include <png.h>
#include <SDL_image.h>
#include <webp/decode.h>
#include <webp/demux.h>
#include <algorithm>
#include <cstring>

namespace {

using namespace std::string_view_literals;

constexpr auto png = "\x89PNG\r\n\x1a\n"sv, jpeg = "\xff\xd8\xff"sv;

void complain(std::string_view name, std::string_view what) { logLine(std::string(name).append(what)); }

template <class... Starts>
bool startsWith(std::string_view file, Starts... starts) {
    return (file.starts_with(starts) || ...);
}

// ---- pictures

std::int64_t number(std::string_view file, std::size_t at, int bytes) {
    // The highest byte comes first: 01 02 gives 258. Without the cast, a byte from 0x80 up could
    // be negative and spoil the bits above it. The caller must make sure that the bytes lie within
    // the file.
    std::int64_t value = 0;
    for (int i = 0; i < bytes; ++i) value = value << 8 | static_cast<std::uint8_t>(file[at + i]);
    return value;
}

// "RIFF" alone isn't enough: WAV files begin with it, too.
bool isWebp(std::string_view file) {
    // The length is checked before substr, which throws if it starts beyond the end.
    return file.starts_with("RIFF") && file.size() >= 12 && file.substr(8, 4) == "WEBP";
}

// Reads the pieces of a WebP picture. Such a picture can leave out its transparent parts: it is then stored as an
// animation, and each frame is a piece of the picture.
class WebpPieces {
public:
    // `bytes` must be declared before `demuxer`, which is made from it. The demuxer points into
    // the file, so the file has to outlive this object.
    explicit WebpPieces(std::string_view file)
        : bytes{reinterpret_cast<const std::uint8_t*>(file.data()), file.size()},
          demuxer(WebPDemux(&bytes), WebPDemuxDelete) {}

    PictureHeader header() const {
        // Returns no size for too many pieces, so such a file is treated like one that is no
        // picture.
        if (!demuxer || WebPDemuxGetI(demuxer.get(), WEBP_FF_FRAME_COUNT) > mostPieces) return {};
        PictureHeader header{{double(WebPDemuxGetI(demuxer.get(), WEBP_FF_CANVAS_WIDTH)),
                              double(WebPDemuxGetI(demuxer.get(), WEBP_FF_CANVAS_HEIGHT))},
                             {}};
        WebPIterator frame;
        // Frames are numbered from 1; 0 would ask for the last one. The call fails after the last
        // frame, which ends the loop.
        for (int i = 1; WebPDemuxGetFrame(demuxer.get(), i, &frame); ++i) {
            header.pieces.push_back(
                {double(frame.x_offset), double(frame.y_offset), double(frame.width), double(frame.height)});
            WebPDemuxReleaseIterator(&frame);
        }
        return header;
    }

    // Counts from 0, as PictureHeader::pieces does. The result points into the file itself, so it
    // stays valid when the demuxer is gone; readWebp relies on that. It is empty if there is no
    // such piece.
    WebPData piece(std::size_t number) const {
        WebPIterator frame;
        if (!demuxer || !WebPDemuxGetFrame(demuxer.get(), int(number) + 1, &frame)) return {};
        WebPDemuxReleaseIterator(&frame);
        return frame.fragment;
    }

private:
    static constexpr std::uint32_t mostPieces = 100;
    const WebPData bytes;
    const std::unique_ptr<WebPDemuxer, decltype(&WebPDemuxDelete)> demuxer;
};

// Where a file is decoded to: a part of a larger picture, or all of it.
struct Field {
    // Belongs to the larger picture, so writing must stay within width and height: what follows a
    // row's end may be another piece.
    std::uint8_t* pixels;
    int width, height, step;  // step: bytes from row to row

    std::uint8_t* row(int y) const { return pixels + std::ptrdiff_t(y) * step; }
};

bool readPng(std::string_view file, const Field& to) {
    png_image image{};
    image.version = PNG_IMAGE_VERSION;
    if (!png_image_begin_read_from_memory(&image, file.data(), file.size())) return false;
    // libpng converts every kind of PNG to this format, but leaves the colours unmultiplied;
    // decodePiece does that afterwards.
    image.format = PNG_FORMAT_RGBA;
    if (static_cast<int>(image.width) == to.width && static_cast<int>(image.height) == to.height &&
        png_image_finish_read(&image, nullptr, to.pixels, to.step, nullptr))
        return true;
    // If the sizes differ, nothing has released what the beginning of the reading allocated. After
    // a failed finish there is nothing left to free, and the call does no harm.
    png_image_free(&image);
    return false;
}

bool readJpeg(std::string_view file, const Field& to) {
    const auto release = [](SDL_Surface* surface) { SDL_FreeSurface(surface); };
    using Surface = std::unique_ptr<SDL_Surface, decltype(release)>;
    SDL_RWops* bytes = SDL_RWFromConstMem(file.data(), static_cast<int>(file.size()));
    const Surface read(IMG_LoadJPG_RW(bytes));
    // The loader leaves the stream open, so it is closed here whether or not loading succeeded.
    SDL_RWclose(bytes);
    const Surface wanted(read ? SDL_ConvertSurfaceFormat(read.get(), SDL_PIXELFORMAT_RGBA32, 0) : nullptr);
    // The loop below copies as many rows and bytes as the field has, so a surface of another size
    // would be read beyond its end.
    if (!wanted || wanted->w != to.width || wanted->h != to.height) return false;
    // Copied row by row, since the surface and the field can have different distances between
    // rows.
    for (int y = 0; y < to.height; ++y)
        std::memcpy(to.row(y), static_cast<const char*>(wanted->pixels) + std::ptrdiff_t(y) * wanted->pitch,
                    std::size_t(to.width) * 4);
    return true;
}

bool readWebp(std::string_view file, std::size_t piece, const Field& to) {
    WebPDecoderConfig config;
    if (!WebPInitDecoderConfig(&config)) return false;
    config.output.colorspace = MODE_rgbA;  // multiplied by alpha
    config.output.is_external_memory = 1;
    // The last row counts with its own width, not a whole step, since a piece may end at the
    // picture's last pixel. A piece of 10 x 10 in a picture 100 wide has a step of 400 and gets
    // 400 * 9 + 40 = 3640 bytes.
    config.output.u.RGBA = {to.pixels, to.step, std::size_t(to.step) * (to.height - 1) + std::size_t(to.width) * 4};
    const WebPData picture = WebpPieces(file).piece(piece);
    return WebPDecode(picture.bytes, picture.size, &config) == VP8_STATUS_OK;
}

void multiplyByAlpha(const Field& field) {
    for (int y = 0; y < field.height; ++y)
        for (std::uint8_t *pixel = field.row(y), *end = pixel + field.width * 4; pixel < end; pixel += 4)
            for (int k = 0; k < 3; ++k) {
                // Divides by 255 and rounds, without a division. For 200 at alpha 128: 25600 + 128
                // = 25728, plus 100 is 25828, and shifted by 8 that is 100. At alpha 255 a colour
                // stays as it is.
                const int product = pixel[k] * pixel[3] + 128;
                pixel[k] = static_cast<std::uint8_t>((product + (product >> 8)) >> 8);
            }
}

// ---- data

// Skips byte order marks and blanks before the first character. A tab counts as a character.
std::string_view meaningful(std::string_view file) {
    // The marks of four bytes come first, because "\xff\xfe\0\0" begins with the shorter
    // "\xff\xfe".
    for (const auto mark : {"\0\0\xfe\xff"sv, "\xff\xfe\0\0"sv, "\xef\xbb\xbf"sv, "\xfe\xff"sv, "\xff\xfe"sv})
        if (file.starts_with(mark)) {
            file.remove_prefix(mark.size());
            break;
        }
    // Zeros count as blanks because in UTF-16 and UTF-32 they can stand before a plain character,
    // as in "\0<".
    const std::size_t first = file.find_first_not_of("\0\r\n "sv);
    return first == std::string_view::npos ? std::string_view{} : file.substr(first);
}

Content readJson(std::string_view text, std::string_view name) {
    // Checked before parsing, so that no deeply nested value is ever built.
    if (tooDeep(text)) {
        complain("Could not parse JSON: nested too deeply in ", name);
        return {};
    }
    try {
        return nlohmann::json::parse(text);
    } catch (const nlohmann::json::exception& e) {
        complain("Could not parse JSON: ", std::string(e.what()).append(" in ").append(name));
        return {};
    }
}

Content readXml(std::string_view file, std::string_view name) {
    auto document = std::make_unique<pugi::xml_document>();
    const auto result = document->load_buffer(file.data(), file.size());
    if (result) return document;
    complain("Could not parse XML: ", std::string(result.description()).append(" in ").append(name));
    return {};
}

}  // namespace

static PictureHeader headerOfWhole(std::int64_t width, std::int64_t height) {
    return {{double(width), double(height)}, {{0, 0, double(width), double(height)}}};
}

static PictureHeader anyHeaderOf(std::string_view file) {
    if (isWebp(file)) return WebpPieces(file).header();
    // The signature takes 8 bytes, the first chunk's length and name 8 more; then come width and
    // height with 4 each, hence 24.
    if (file.starts_with(png) && file.size() >= 24) return headerOfWhole(number(file, 16, 4), number(file, 20, 4));
    if (!file.starts_with(jpeg)) return {};
    // Walks over the segments: 0xff, a marker, then a length that includes its own two bytes. From
    // 2, a segment of length 16 leads to 20. Even a length of 0 moves on by 2, so the loop ends.
    for (std::size_t at = 2; at + 9 < file.size() && file[at] == '\xff';) {
        const auto marker = number(file, at + 1, 1);
        // These markers begin a frame and carry its size, height before width. The three left out
        // lie in the same range but mean something else.
        if (marker >= 0xc0 && marker <= 0xcf && marker != 0xc4 && marker != 0xc8 && marker != 0xcc)
            return headerOfWhole(number(file, at + 7, 2), number(file, at + 5, 2));
        at += 2 + static_cast<std::size_t>(number(file, at + 2, 2));
    }
    return {};
}

static bool tooLarge(const PictureHeader& header) {
    return std::max(header.size.width, header.size.height) > limits::pictureSide;
}

// Hides the size of a picture that is too large. decodePicture asks anyHeaderOf instead, so that
// it can log that reason apart from damage.
PictureHeader headerOf(std::string_view file) {
    PictureHeader header = anyHeaderOf(file);
    return tooLarge(header) ? PictureHeader() : header;
}

// `piece` must be one that headerOf lists for this file, and it must fit into `onto` at x, y.
bool decodePiece(std::string_view file, std::string_view name, std::size_t piece, Pixels& onto, int x, int y) {
    const Rect part = headerOf(file).pieces[piece];
    const Field field{onto.at(x, y), int(part.width), int(part.height), onto.width * 4};
    const bool read = isWebp(file)            ? readWebp(file, piece, field)
                      : file.starts_with(png) ? readPng(file, field)
                                              : readJpeg(file, field);
    if (!read) complain(name, " is damaged or no picture");
    // WebP pixels are multiplied by the decoder, and JPEG has no transparency.
    if (read && file.starts_with(png)) multiplyByAlpha(field);
    return read;
}

Pixels decodePicture(std::string_view file, std::string_view name) {
    const PictureHeader header = anyHeaderOf(file);
    if (tooLarge(header)) {
        complain(name, " is a picture larger than " + std::to_string(limits::pictureSide) + " pixels");
        return {};
    }
    // The size has passed the limit, so the conversion to int can't overflow; a PNG may claim up
    // to 32 bits for each side.
    Pixels pixels(int(header.size.width), int(header.size.height));
    if (pixels.empty()) complain(name, " is damaged or no picture");
    // One damaged piece discards the whole picture; decodePiece has logged it by then.
    for (std::size_t i = 0; !pixels.empty() && i < header.pieces.size(); ++i)
        if (!decodePiece(file, name, i, pixels, int(header.pieces[i].x), int(header.pieces[i].y))) return {};
    return pixels;
}

bool isData(std::string_view file) { return startsWith(meaningful(file), "{", "[", "<"); }

bool tooDeep(std::string_view json) {
    int depth = 0;
    bool quoted = false;
    for (std::size_t i = 0; i < json.size(); ++i) {
        const char c = json[i];
        // Brackets within strings don't count. A backslash there skips the next character, so that
        // \" doesn't end the string: {"a\"[": 1} reaches depth 1.
        if (c == '"')
            quoted = !quoted;
        else if (quoted)
            i += c == '\\';
        else if (c == '{' || c == '[') {
            // 100 levels pass, and the 101st is refused.
            if (++depth > limits::nesting) return true;
        } else if (c == '}' || c == ']')
            --depth;
    }
    return false;
}

Content decode(std::string file, std::string_view name) {
    // Must come before the sounds, because a WebP file begins with "RIFF", too.
    if (isWebp(file) || startsWith(file, png, jpeg)) {
        Pixels pixels = decodePicture(file, name);
        return pixels.empty() ? Content{} : Content{std::move(pixels)};
    }
    if (startsWith(file, "OggS", "RIFF")) {
        Sound sound = Sound::decode(file, name);
        return sound ? Content{std::move(sound)} : Content{};
    }
    // The first mark needs its sv: as a plain literal it would end at its leading zero, be empty
    // and match every file.
    if (startsWith(file, "\0\1\0\0"sv, "OTTO", "ttcf", "true")) return FontFile{std::move(file)};

    const std::string_view data = meaningful(file);
    if (isData(file) && std::ssize(file) > limits::dataBytes) {
        complain(name, " has too much data");
        return {};
    }
    if (startsWith(data, "{", "[")) return readJson(data, name);
    // Gets the whole file, not `data`, because pugixml tells the encoding by the byte order mark.
    if (startsWith(data, "<")) return readXml(file, name);

    // Without a dot rfind returns npos, min turns that into the name's length, and the ending is
    // empty. The name matters just here: contents that weren't recognised count as damaged if the
    // ending promised a known kind.
    const std::string_view ending = name.substr(std::min(name.rfind('.'), name.size()));
    for (const auto promise : {".webp", ".png", ".jpg", ".ogg", ".wav", ".ttf", ".otf", ".ttc"})
        if (ending == promise) {
            complain(name, " is damaged");
            return {};
        }
    return file;
}
