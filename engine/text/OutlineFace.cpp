// Outline fonts. HarfBuzz places the letters in the font's own units, so that a text has the same size on every screen.
// FreeType paints each letter once, in the pixels of the screen.
#include "engine/text/Face.h"

#include <hb-ot.h>
#include <hb.h>
#include <cmath>
#include <unordered_map>
#include <utility>

#include <ft2build.h>
#include FT_FREETYPE_H
#include FT_GLYPH_H
#include FT_OUTLINE_H
#include FT_STROKER_H
#include FT_TRUETYPE_TABLES_H

namespace {

constexpr double largestLetter = 300;  // pixels; larger letters are painted at this size and scaled up
constexpr int largestPicture = 1000;   // pixels in width and height; a letter that claims to be larger isn't shown
// shape() widens the advance by this share and rasterise() thickens the outline by it, so both
// need the same number, or the gaps between bold letters would change.
constexpr double boldness = 1.0 / 28;  // as a share of the font size
constexpr double slant = 0.2;

FT_Library freeType() {
    static const FT_Library library = [] {
        FT_Library made = nullptr;
        FT_Init_FreeType(&made);
        return made;
    }();
    return library;
}

// The pages of all painted letters. When they are full, all letters are dropped; those that are still shown are painted
// again at once.
struct LetterPages {
    static constexpr std::int64_t pixelBudget = 2 * 2048 * 2048;
    std::unique_ptr<Album> album = std::make_unique<Album>();
    std::int64_t taken = 0;
    int version = 0;

    // Checks the budget before adding, so the picture that exceeds it goes into the new album, and
    // the texture returned belongs to the current `version`. Faces and texts compare that number
    // with the one they stored, to notice that their pictures are outdated.
    Texture add(Pixels pixels) {
        taken += std::int64_t(pixels.width + 2) * (pixels.height + 2);
        if (taken > pixelBudget) {
            album = std::make_unique<Album>();
            taken = 0;
            ++version;
        }
        return album->add(std::move(pixels));
    }
};

LetterPages& letterPages() {
    static LetterPages pages;
    return pages;
}

template <auto destroy>
struct Destroy {
    void operator()(auto* thing) const { destroy(thing); }
};
using Blob = std::unique_ptr<hb_blob_t, Destroy<hb_blob_destroy>>;
using Shapes = std::unique_ptr<hb_font_t, Destroy<hb_font_destroy>>;
using Outlines = std::unique_ptr<FT_FaceRec, Destroy<FT_Done_Face>>;

// FreeType doesn't copy the bytes, so `file` must outlive the result. A code other than 0 means
// failure, and gives null.
Outlines outlinesOf(std::string_view file, int index) {
    FT_Face face = nullptr;
    const auto* data = reinterpret_cast<const FT_Byte*>(file.data());
    return Outlines(FT_New_Memory_Face(freeType(), data, static_cast<FT_Long>(file.size()), index, &face) ? nullptr
                                                                                                          : face);
}

// The index of the face for simplified Chinese in a font collection, or 0. Reads only the names of the faces: opening
// them all would halt the game when the first Chinese letter is shown.
int chineseFace(hb_blob_t* file) {
    const unsigned count = std::min(64u, hb_face_count(file));
    for (unsigned i = 0; count > 1 && i < count; ++i) {
        const std::unique_ptr<hb_face_t, Destroy<hb_face_destroy>> face(hb_face_create(file, i));
        char name[64];
        unsigned length = sizeof name;
        hb_ot_name_get_utf8(face.get(), HB_OT_NAME_ID_FONT_FAMILY, hb_language_from_string("en", -1), &length, name);
        if (std::string_view(name, length).ends_with(" SC")) return int(i);
    }
    return 0;
}

class OutlineFace : public Face {
public:
    // `index` must be the face that `read` was opened with, because HarfBuzz chooses the glyph
    // numbers that FreeType then paints.
    OutlineFace(Blob file, int index, Outlines read) : blob(std::move(file)), outlines(std::move(read)) {
        hb_face_t* face = hb_face_create(blob.get(), static_cast<unsigned>(index));
        shapes.reset(hb_font_create(face));
        const int units = std::max(1, static_cast<int>(hb_face_get_upem(face)));
        hb_face_destroy(face);
        hb_font_set_scale(shapes.get(), units, units);
        // With 1000 units to the em, an advance of 500 becomes 0.5, which is 12 at font size 24.
        unit = 1.0f / static_cast<float>(units);

        const double em = std::max<int>(1, outlines->units_per_EM);
        lineHeight = std::clamp((outlines->ascender - outlines->descender) / em, 0.5, 3.0);
        // Capitals stand in the middle of the line, so that texts of all fonts have the same place in a button.
        const auto* os2 = static_cast<const TT_OS2*>(FT_Get_Sfnt_Table(outlines.get(), FT_SFNT_OS2));
        const double capital = os2 && os2->version >= 2 && os2->sCapHeight > 0 ? os2->sCapHeight / em : 0.7;
        // For a line height of 1.2 and capitals of 0.7 this is 0.95, which leaves 0.25 above the
        // capitals and 0.25 below them.
        baseline = (lineHeight + std::min(capital, lineHeight)) / 2;
    }

    bool has(char32_t character) const override {
        hb_codepoint_t glyph = 0;
        return hb_font_get_nominal_glyph(shapes.get(), character, &glyph);
    }

    // Appends to `letters`, measured in shares of the font size. HarfBuzz gets the whole text but
    // shapes only `from` to `to`, so it sees the neighbouring characters, and its cluster numbers
    // stay indices into the whole text.
    void shape(std::u32string_view text, std::size_t from, std::size_t to, bool bold,
               std::vector<Letter>& letters) const override {
        static hb_buffer_t* const buffer = hb_buffer_create();
        hb_buffer_reset(buffer);
        hb_buffer_add_utf32(buffer, reinterpret_cast<const std::uint32_t*>(text.data()), static_cast<int>(text.size()),
                            static_cast<unsigned>(from), static_cast<int>(to - from));
        hb_buffer_guess_segment_properties(buffer);
        hb_shape(shapes.get(), buffer, nullptr, 0);
        unsigned count = 0;
        const hb_glyph_info_t* info = hb_buffer_get_glyph_infos(buffer, &count);
        const hb_glyph_position_t* place = hb_buffer_get_glyph_positions(buffer, &count);
        for (unsigned i = 0; i < count; ++i) {
            // Marks without an advance stay without one, or bold would push the next letter away
            // from them.
            const float wider = bold && place[i].x_advance > 0 ? static_cast<float>(boldness) : 0;
            letters.push_back({info[i].codepoint, info[i].cluster, place[i].x_advance * unit + wider,
                               place[i].x_offset * unit, -place[i].y_offset * unit});
        }
    }

    Rect ink(std::uint32_t glyph) const override {
        hb_glyph_extents_t e;
        if (!hb_font_get_glyph_extents(shapes.get(), glyph, &e)) return {};
        return {e.x_bearing * double(unit), -e.y_bearing * double(unit), e.width * double(unit),
                -e.height * double(unit)};
    }

    // The result is kept in `painted` and returned by reference, which holds until a later call
    // clears the map. A letter without a picture is kept too, so a blank isn't rasterised again.
    const PaintedLetter& paint(std::uint32_t glyph, const PaintOptions& options) const override {
        // At 600 pixels this is 0.5: size and edge are halved, and the caller scales the picture
        // up again, since its place is a share of the font size.
        const double shrink = std::min(1.0, largestLetter / std::max(options.pixels, 1.0));
        // FreeType counts in 1/64 pixel, so 24 pixels are 1536. The limit of 300 pixels gives at
        // most 19200, which fits the 16 bits it has in the key.
        const auto size = static_cast<std::uint64_t>(std::max(options.pixels * shrink, 1.0) * 64 + 0.5);
        const auto edge = static_cast<std::uint64_t>(std::clamp(options.edge * shrink, 0.0, 60.0) * 64 + 0.5);
        // Bits 0 to 15 hold the glyph, 16 to 31 the size, 32 to 47 the edge, 48 and 49 the
        // quarter, then come bold and italic. A new option that changes the picture needs bits of
        // its own, or two pictures would share a key.
        const std::uint64_t key = std::uint64_t(glyph & 0xffff) | size << 16 | edge << 32 |
                                  std::uint64_t(options.quarter & 3) << 48 | std::uint64_t(options.bold) << 50 |
                                  std::uint64_t(options.italic) << 51;
        if (const auto known = painted.find(key); known != painted.end() && paintedVersion == letterPages().version)
            return known->second;
        PaintedLetter letter = rasterise(glyph, options, static_cast<FT_F26Dot6>(size), static_cast<FT_Pos>(edge));
        // Compared after rasterise(), which may itself have started new pages. The older entries
        // then belong to the dropped pages and must go before the new letter is stored.
        if (std::exchange(paintedVersion, letterPages().version) != letterPages().version) painted.clear();
        return painted[key] = std::move(letter);
    }

private:
    PaintedLetter rasterise(std::uint32_t glyph, const PaintOptions& options, FT_F26Dot6 size, FT_Pos edge) const {
        // At 72 dots per inch a point is a pixel. Without hinting the outlines keep the
        // proportions that HarfBuzz measured.
        if (FT_Set_Char_Size(outlines.get(), 0, size, 72, 72) != 0 ||
            FT_Load_Glyph(outlines.get(), glyph, FT_LOAD_NO_HINTING | FT_LOAD_NO_BITMAP) != 0 ||
            outlines->glyph->format != FT_GLYPH_FORMAT_OUTLINE)
            return {};
        FT_Outline& outline = outlines->glyph->outline;
        if (options.bold) FT_Outline_Embolden(&outline, static_cast<FT_Pos>(size * boldness));
        if (options.italic) {
            const FT_Matrix lean{0x10000, static_cast<FT_Fixed>(slant * 0x10000), 0, 0x10000};
            FT_Outline_Transform(&outline, &lean);
        }
        FT_Outline_Translate(&outline, (options.quarter & 3) * 16, 0);

        FT_Glyph shape = nullptr;
        if (FT_Get_Glyph(outlines->glyph, &shape) != 0) return {};
        if (edge > 0) {
            FT_Stroker stroker = nullptr;
            FT_Stroker_New(freeType(), &stroker);
            FT_Stroker_Set(stroker, edge, FT_STROKER_LINECAP_ROUND, FT_STROKER_LINEJOIN_ROUND, 0);
            // Replaces `shape` by its outer border, which is larger by `edge` and is painted
            // filled; the letter itself comes on top in a pass of its own.
            FT_Glyph_StrokeBorder(&shape, stroker, false, true);
            FT_Stroker_Done(stroker);
        }
        PaintedLetter letter = paint(shape, static_cast<double>(size) / 64, (options.quarter & 3) / 4.0);
        FT_Done_Glyph(shape);
        return letter;
    }

    // `shape` is a reference because FT_Glyph_To_Bitmap frees the outline and puts a bitmap glyph
    // in its place. The caller frees whichever it holds at the end.
    static PaintedLetter paint(FT_Glyph& shape, double size, double shift) {
        FT_BBox box;
        FT_Glyph_Get_CBox(shape, FT_GLYPH_BBOX_PIXELS, &box);
        if (box.xMax <= box.xMin || box.yMax <= box.yMin) return {};
        if (box.xMax - box.xMin > largestPicture || box.yMax - box.yMin > largestPicture) return {};
        if (FT_Glyph_To_Bitmap(&shape, FT_RENDER_MODE_NORMAL, nullptr, true) != 0) return {};
        const auto* made = reinterpret_cast<FT_BitmapGlyph>(shape);
        const FT_Bitmap& grey = made->bitmap;
        const int width = static_cast<int>(grey.width), height = static_cast<int>(grey.rows);
        if (width == 0 || height == 0) return {};

        // An empty rim keeps the letter's edges smooth when it is turned or scaled.
        constexpr int rim = 1;
        Pixels pixels(width + 2 * rim, height + 2 * rim);
        // The coverage goes into all four channels alike, so the picture has no colour of its own;
        // Text gives one to each sprite.
        for (int y = 0; y < height; ++y)
            for (int x = 0; x < width; ++x)
                std::fill_n(pixels.at(x + rim, y + rim), 4, grey.buffer[y * grey.pitch + x]);
        // `top` counts upwards from the baseline, hence the minus. `shift` is taken off because
        // the caller's pen already includes the quarter: left 2, shift 0.5 and rim 1 give an x of
        // 0.5.
        const Rect place{made->left - shift - rim, double(-made->top - rim), double(pixels.width),
                         double(pixels.height)};
        return {letterPages().add(std::move(pixels)),
                {place.x / size, place.y / size, place.width / size, place.height / size}};
    }

    // Declared first and so destroyed last, after the two readers.
    Blob blob;  // the font's file; `shapes` and `outlines` read from it
    Shapes shapes;
    Outlines outlines;
    float unit = 1;  // one unit of the font, as a share of the font size
    mutable std::unordered_map<std::uint64_t, PaintedLetter> painted;
    mutable int paintedVersion = 0;
};

// Moving the blob moves only a pointer, so the bytes that `outlines` reads stay where they are.
// Gives null for an empty or unreadable file and for a face without scalable outlines.
std::shared_ptr<const Face> read(Blob blob) {
    unsigned length = 0;
    const char* data = hb_blob_get_data(blob.get(), &length);
    const std::string_view file(data, length);
    if (file.empty()) return nullptr;
    const int index = chineseFace(blob.get());
    Outlines outlines = outlinesOf(file, index);
    if (!outlines || !FT_IS_SCALABLE(outlines)) return nullptr;
    return std::make_shared<OutlineFace>(std::move(blob), index, std::move(outlines));
}

}  // namespace

std::shared_ptr<const Face> outlineFace(const std::filesystem::path& file) {
    return read(Blob(hb_blob_create_from_file(file.c_str())));
}

// The bytes are copied, so the caller may free its own afterwards.
std::shared_ptr<const Face> outlineFace(std::string_view file) {
    return read(Blob(
        hb_blob_create(file.data(), static_cast<unsigned>(file.size()), HB_MEMORY_MODE_DUPLICATE, nullptr, nullptr)));
}

int paintedLettersVersion() { return letterPages().version; }
