/*
 * Measures, fits, breaks and draws text with Pango on cairo. Each measurement builds a short-lived
 * Layout, asks it for one value and drops it; the drawing shapes keep copies of text and font and
 * build their Layout only when drawn. A Layout holds one lock for its whole life, and a thread
 * can't take that lock twice, so nothing may measure text while a Layout lives in the same thread.
 * Vertical places rest on the base line and on the ink height of an H.
 */
#include "media/paint/Text.h"

#include <map>
#include <mutex>
#include <pango/pangocairo.h>

#include "media/paint/Light.h"
#include "media/paint/Typeface.h"

namespace art {

namespace {

// Only one thread at a time may lay out text. Cairo keeps only a few typefaces open, and may close one that another
// thread is reading.
std::mutex typefacesInUse;

// The letter Y of the fairground typeface looks like a yen sign, since it has a bar. This draws the letter without the
// bar.
void fairgroundY(cairo_t* c, Point foot, double size) {
    // The outline is in thousandths of the font size, with negative y upwards: at size 50, the
    // point at -790 lies 39.5 above the foot. Cairo doesn't save the path with the state, so the
    // path outlives the restore and joins the other letters.
    cairo_save(c);
    cairo_translate(c, foot.x, foot.y);
    cairo_scale(c, size / 1000, size / 1000);
    cairo_move_to(c, 562, -774);
    cairo_line_to(c, 484, -489);
    cairo_line_to(c, 380, -790);
    cairo_curve_to(c, 234, -794, 116, -783, -21, -754);
    cairo_line_to(c, 178, -392);
    cairo_curve_to(c, 208, -338, 223, -312, 221, -256);
    cairo_curve_to(c, 218, -168, 220, -64, 227, -3);
    cairo_curve_to(c, 344, 20, 458, 13, 569, -16);
    cairo_curve_to(c, 562, -76, 560, -176, 563, -261);
    cairo_curve_to(c, 565, -315, 575, -348, 596, -390);
    cairo_line_to(c, 790, -790);
    cairo_curve_to(c, 687, -798, 625, -793, 562, -774);
    cairo_close_path(c);
    cairo_restore(c);
}

class Layout {
public:
    Layout(cairo_t* c, const std::string& text, const Font& font)
        : layout(pango_cairo_create_layout(c)), fairground(font.face == typeface::fairground.name ? font.size : 0) {
        PangoFontDescription* description = pango_font_description_from_string(font.face.c_str());
        // An absolute size is in units of the drawing, not in points, so it doesn't depend on a
        // screen resolution.
        pango_font_description_set_absolute_size(description, font.size * PANGO_SCALE);
        pango_layout_set_font_description(layout, description);
        pango_font_description_free(description);

        // Letters may have any size, so they must not be aligned to whole pixels.
        cairo_font_options_t* exact = cairo_font_options_create();
        cairo_font_options_set_hint_style(exact, CAIRO_HINT_STYLE_NONE);
        cairo_font_options_set_hint_metrics(exact, CAIRO_HINT_METRICS_OFF);
        pango_cairo_context_set_font_options(pango_layout_get_context(layout), exact);
        cairo_font_options_destroy(exact);

        PangoAttrList* attributes = pango_attr_list_new();
        if (font.track != 0)
            pango_attr_list_insert(attributes, pango_attr_letter_spacing_new(int(font.track * PANGO_SCALE)));
        pango_attr_list_insert(attributes, pango_attr_font_features_new("lnum=1,tnum=1"));
        pango_layout_set_attributes(layout, attributes);
        pango_attr_list_unref(attributes);
        pango_layout_set_text(layout, text.c_str(), -1);
    }
    ~Layout() { g_object_unref(layout); }
    Layout(const Layout&) = delete;
    Layout& operator=(const Layout&) = delete;

    Area ink() const {
        PangoRectangle box;
        pango_layout_get_extents(layout, &box, nullptr);
        // Pango measures from the top of the layout. With the base line at 20 and ink from 6 to
        // 24, y becomes -14 and the height 18.
        return {units(box.x), units(box.y) - baseLine(), units(box.width), units(box.height)};
    }
    double advance() const {
        PangoRectangle box;
        pango_layout_get_extents(layout, nullptr, &box);
        return units(box.width);
    }
    double baseLine() const { return units(pango_layout_get_baseline(layout)); }
    void trace(cairo_t* c) const {
        // The corner is read first, since adding letters to the path can move the current point.
        // The glyphs must be taken out before Pango adds their outlines.
        Point corner;
        cairo_get_current_point(c, &corner.x, &corner.y);
        const std::vector<double> struck = fairground ? takeOut('Y') : std::vector<double>{};
        pango_cairo_layout_path(c, layout);
        for (const double x : struck) fairgroundY(c, corner + Point{x, baseLine()}, fairground);
    }

private:
    static double units(int value) { return double(value) / PANGO_SCALE; }

    // Replaces each `letter` by a gap of the same width, and returns the places of the gaps.
    std::vector<double> takeOut(char letter) const {
        std::vector<double> places;
        const char*         text = pango_layout_get_text(layout);
        PangoLayoutIter*    at = pango_layout_get_iter(layout);
        do {
            const PangoLayoutRun* run = pango_layout_iter_get_run(at);
            // A missing run marks the end of a line. In a do loop, `continue` goes to the
            // condition, so the iterator still moves on.
            if (!run) continue;
            PangoRectangle box;
            pango_layout_iter_get_run_extents(at, nullptr, &box);
            for (int i = 0, x = box.x; i < run->glyphs->num_glyphs; x += run->glyphs->glyphs[i++].geometry.width) {
                // `log_clusters` counts bytes from the start of the run's item, so the offset of
                // the item must be added. `letter` has to be ASCII, as single bytes are compared.
                if (text[run->item->offset + run->glyphs->log_clusters[i]] != letter) continue;
                places.push_back(units(x + run->glyphs->glyphs[i].geometry.x_offset));
                // Only the glyph goes; its width stays, so the letters after it keep their places.
                run->glyphs->glyphs[i].glyph = PANGO_GLYPH_EMPTY;
            }
        } while (pango_layout_iter_next_run(at));
        pango_layout_iter_free(at);
        return places;
    }

    // This must stay the first member: the lock is then taken before Pango creates the layout, and
    // released after the destructor has dropped it.
    const std::lock_guard<std::mutex> alone{typefacesInUse};
    PangoLayout*                      layout;
    // The font size if the text is in the fairground typeface; otherwise 0.
    double                            fairground;
};

cairo_t* scratch() {
    struct Context {
        cairo_surface_t* surface = cairo_recording_surface_create(CAIRO_CONTENT_ALPHA, nullptr);
        cairo_t*         c = cairo_create(surface);
        ~Context() {
            cairo_destroy(c);
            cairo_surface_destroy(surface);
        }
    };
    thread_local const Context context;
    return context.c;
}

// An H is flat at its top and foot, so its ink gives the height without the overshoot of round
// letters.
double capitalsOf(const Font& font) { return inkOf("H", font).h; }

}  // namespace

Area inkOf(const std::string& text, const Font& font) { return Layout(scratch(), text, font).ink(); }

double widthOf(const std::string& text, const Font& font) { return inkOf(text, font).w; }

double advanceOf(const std::string& text, const Font& font) { return Layout(scratch(), text, font).advance(); }

// Chooses a narrow typeface for a text that is too wide: narrow letters are easier to read than small ones.
static void narrow(Font& font) {
    // A face must match exactly, otherwise the font stays as it is. No narrow face is itself a
    // key, so there is only one step.
    static const std::map<std::string, const char*> narrower{
        {typeface::text, "Noto Sans Condensed Bold"},
        {typeface::heavy, "Noto Sans Condensed ExtraBold"},
        {"Noto Sans Thai ExtraBold", "Noto Sans Thai Condensed ExtraBold"},
        {"Noto Serif Thai Black", "Noto Serif Thai Condensed Black"}};
    if (const auto found = narrower.find(font.face); found != narrower.end()) font.face = found->second;
}

Font fitted(const std::string& text, Font font, double room) {
    double width = widthOf(text, font);
    // A text up to 6 percent too wide just shrinks. For a room of 100, a width of 105 takes size
    // 20 to 19.05, while a width of 110 changes the typeface first and then shrinks only if it is
    // still too wide.
    if (width > room * 1.06) {
        narrow(font);
        width = widthOf(text, font);
    }
    if (width > room) {
        font.size *= room / width;
        font.track *= room / width;
    }
    return font;
}

Font fitted(const std::string& text, Font font, Size room) {
    font = fitted(text, font, room.w);
    // A text without ink has height 0; the quotient is then infinite for a positive room, and the
    // size stays.
    const double high = inkOf(text, font).h, smaller = std::min(1., room.h / high);
    return {font.face, font.size * smaller, font.track * smaller};
}

// Returns the end of the next piece of text that can't be broken. Chinese has no blanks, so a line may break after any
// letter that isn't followed by a punctuation mark.
static std::size_t pieceEnd(const std::string& words, std::size_t start) {
    const auto letterEnd = [&](std::size_t at) {
        do at++;
        while (at < words.size() && (words[at] & 0xc0) == 0x80);
        return at;
    };
    // In UTF-8, a first byte from 0xe3 on means U+3000 or higher. Thai begins with 0xe0, so it
    // counts as unbroken up to the next blank, and bytes inside a letter are below 0xc0.
    const auto chinese = [&](std::size_t at) { return at < words.size() && std::uint8_t(words[at]) >= 0xe3; };
    if (!chinese(start)) {
        std::size_t end = start;
        while (end < words.size() && words[end] != ' ' && !chinese(end)) end++;
        return end < words.size() && words[end] == ' ' ? end + 1 : end;
    }
    std::size_t end = letterEnd(start);
    // Each of these marks takes three bytes. In "好，吗" the first piece ends at byte 6, after the
    // comma, so no line begins with the comma.
    while (chinese(end) && std::string_view("，。、；：！？").find(words.substr(end, 3)) != std::string_view::npos)
        end = letterEnd(end);
    return end;
}

std::vector<std::string> wrapped(const std::string& words, const Font& font, double room) {
    std::vector<std::string> lines{""};
    for (std::size_t start = 0, end; start < words.size(); start = end) {
        end = pieceEnd(words, start);
        const std::string piece = words.substr(start, end - start);
        // A piece wider than the room gets a line of its own and isn't broken. Empty `words` give
        // one empty line.
        if (!lines.back().empty() && widthOf(lines.back() + piece, font) > room) lines.emplace_back();
        lines.back() += piece;
    }
    return lines;
}

Point centred(const std::string& text, const Font& font, Point middle) {
    const Area ink = inkOf(text, font);
    // `lettering` adds half the capitals' height again. With ink from -14 to 4, capitals of 14 and
    // a middle at 100, this gives 98; the base line falls on 105 and the ink spans 91 to 109.
    return {middle.x, middle.y - ink.middle().y - capitalsOf(font) / 2};
}

Shape onBaseLine(const std::string& text, const Font& font, Point at, double anchor) {
    return {[=](cairo_t* c) {
        const Layout layout(c, text, font);
        const Area ink = layout.ink();
        // The ink, not the layout's origin, is aligned: with ink.x 2, width 40, anchor .5 and at.x
        // 100, the layout starts at 78 and the ink at 80.
        cairo_move_to(c, at.x - ink.x - ink.w * anchor, at.y - layout.baseLine());
        layout.trace(c);
    }};
}

Shape lettering(const std::string& text, const Font& font, Point at, double anchor) {
    return onBaseLine(text, font, {at.x, at.y + capitalsOf(font) / 2}, anchor);
}

void label(cairo_t* c, const std::string& text, const Font& font, Point at, const Ink& ink, double anchor) {
    if (text.empty()) return;
    const double high = capitalsOf(font), foot = at.y + high / 2;
    const Shape letters = lettering(text, font, at, anchor), below = moved(letters, {0, ink.drop});
    if (ink.glowRadius > 0) {
        const double wide = widthOf(text, font);
        Layer body(c, Area{at.x - wide * anchor, foot - font.size, wide, font.size * 1.5}.grown(4));
        painted(letters, white)(body);
        shadow(c, body, ink.glow, {0, 0}, ink.glowRadius, 1.6);
    }
    if (ink.shade.a > 0) {
        // A stroke lies half inside the letter, hence the double width. The shadow gets the line
        // too, so that it has the outline of the finished letters.
        if (ink.lineWidth > 0) drawn(below, ink.shade, ink.lineWidth * 2)(c);
        painted(below, ink.shade)(c);
    }
    // The line comes before the fill, which then covers its inner half.
    if (ink.lineWidth > 0) drawn(letters, ink.line, ink.lineWidth * 2)(c);
    painted(letters, down(foot - high, foot, ink.fill))(c);
}

void metalLabel(cairo_t* c, const std::string& text, const Font& font, Point at, const MetalLettering& casting, double anchor) {
    const Area ink = inkOf(text, font);
    const Area room = Area{at.x - ink.w * anchor, at.y + capitalsOf(font) / 2 + ink.y, ink.w, ink.h}.grown(12);
    const Shape letters = lettering(text, font, at, anchor);
    // The letters have a layer of their own, so that the light shapes them and leaves the line
    // around them flat.
    Layer body(c, room), ground(c, room);
    painted(letters, white)(body);
    if (casting.lineWidth > 0) {
        drawn(letters, casting.line, 2 * casting.lineWidth)(ground);
        painted(letters, casting.line)(ground);
    }
    shadow(c, casting.lineWidth > 0 ? ground : body, {0, .65}, {0, 2}, 2);
    ground.put(c);
    illuminate(body, {.relief = Relief::bevelled, .edge = casting.edge, .soft = .3, .metal = casting.metal, .tint = 0});
    body.put(c);
}

}  // namespace art
