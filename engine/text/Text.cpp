/*
 * Shows a string in two cached steps: lines() turns the text and its style into a layout, and
 * paint() turns the layout into sprites for one screen resolution. Setters that change something
 * call changed(), which marks both steps as outdated, and the work waits until a size is asked for
 * or the text is drawn. draw() also paints again when the canvas has another resolution or the
 * letter pages were dropped. The sprites lie in one list, and the strips tell which stretch of it
 * uses which page.
 */
#include "engine/text/Text.h"

#include "engine/text/TextLayout.h"

#include <vector>

namespace {

double part(Align align) { return align == Align::start ? 0 : align == Align::centre ? 0.5 : 1; }

// The cast cuts towards zero, so half is added away from zero: -2.6 becomes -3.1 and then -3.
int nearest(double number) { return static_cast<int>(number < 0 ? number - 0.5 : number + 0.5); }

struct Strip {  // sprites of one page
    std::shared_ptr<Page> page;
    // One past the strip's last sprite in `sprites`; it begins where the strip before it ends.
    std::size_t end;
};

}  // namespace

struct Text::State {
    std::string text;
    TextStyle style;
    Box box = Box::growsBoth;
    Size size;                         // the size of the box, if it is fixed
    std::shared_ptr<const Face> face;  // the face with the name given in the style, once such a font exists

    TextLayout layout;
    bool laidOut = false;

    std::vector<Sprite> sprites;
    std::vector<Strip> strips;
    double paintedAt = 0;  // the pixels a unit when it was painted; 0: not painted
    int paintedVersion = 0;

    void changed() { laidOut = false, paintedAt = 0; }

    const TextLayout& lines() {
        if (std::exchange(laidOut, true)) return layout;
        // If the font doesn't exist yet, `face` stays null, a fallback is used for this layout,
        // and the next layout searches again.
        if (!face) face = fonts::find(style.font);
        static StyledText characters;
        const LetterLook look{style.size, style.colour};
        if (style.markup)
            readMarkup(text, look, characters);
        else
            readPlain(text, look, characters);
        // A width or height of 0 lets the box grow in that direction.
        layout.set(characters, face ? face : fonts::fallback(U"0"),
                   {.width = box == Box::growsBoth ? 0 : size.width,
                    .height = box == Box::fixed ? size.height : 0,
                    .across = part(style.across),
                    .down = part(style.down),
                    .lineHeight = style.lineHeight,
                    .wrap = style.wrap});
        return layout;
    }

    void paint(double pixelsPerUnit) {
        lines();
        sprites.clear();
        strips.clear();
        // Painted from back to front. The shadow gets the width of the outline too, so that it
        // fits the outlined letter.
        if (style.shadow.alpha > 0) paintAll(pixelsPerUnit, style.edge.width, &style.shadow);
        if (style.edge.width > 0) paintAll(pixelsPerUnit, style.edge.width, nullptr);
        paintAll(pixelsPerUnit, 0, nullptr);
        paintedAt = pixelsPerUnit;
        // Read after painting, which can itself start new pages; an earlier number would make the
        // next draw() paint again.
        paintedVersion = paintedLettersVersion();
    }

    // Paints all letters once: as shadow, as outline, or the letters themselves. Vertically they lie on whole pixels,
    // to be sharp; horizontally on quarters of a pixel, to keep their gaps even.
    void paintAll(double pixelsPerUnit, double edge, const TextStyle::Shadow* shadow) {
        std::size_t i = 0;
        for (const TextLayout::Run& run : layout.runs()) {
            const Colour colour = shadow ? shadow->colour : edge > 0 ? style.edge.colour : run.look.colour;
            // The colour isn't among the options, so the shadow and the outline use the same
            // painted picture.
            PaintOptions options{run.look.size * pixelsPerUnit, 0, run.look.bold, run.look.italic,
                                 edge * pixelsPerUnit};
            for (; i < run.end; ++i) {
                const TextLayout::Letter& letter = layout.letters()[i];
                // At 10.3 pixels this is 41: the picture for quarter 1, with the pen at 10.25. It
                // works left of zero too: -1 gives quarter 3 of pixel -1.
                const int quarters = nearest(letter.x * pixelsPerUnit * 4);
                options.quarter = quarters & 3;
                const PaintedLetter& painted = run.face->paint(letter.glyph, options);
                if (!painted.picture) continue;
                Point pen{quarters / 4.0 / pixelsPerUnit, nearest(letter.y * pixelsPerUnit) / pixelsPerUnit};
                if (shadow) pen.x += shadow->x, pen.y += shadow->y;
                put(painted, pen, run.look.size, colour, shadow ? shadow->alpha : 1);
            }
        }
    }

    void put(const PaintedLetter& painted, Point pen, double size, Colour colour, double alpha) {
        const Rect& place = painted.place;
        const Size picture = painted.picture.size();
        const auto x = float(pen.x + place.x * size), y = float(pen.y + place.y * size);
        // Units for each pixel of the picture: a place 0.5 wide at size 24 and a picture of 24
        // pixels give 0.5.
        const auto across = float(place.width * size / picture.width),
                   down = float(place.height * size / picture.height);
        for (Sprite piece : painted.picture.sprites()) {
            piece.x0 = x + piece.x0 * across, piece.x1 = x + piece.x1 * across;
            piece.y0 = y + piece.y0 * down, piece.y1 = y + piece.y1 * down;
            piece.colour = colour, piece.alpha = float(alpha);
            sprites.push_back(piece);
        }
        // Only neighbouring sprites share a strip, which keeps the order from back to front.
        if (strips.empty() || strips.back().page != painted.picture.page())
            strips.push_back({painted.picture.page(), 0});
        strips.back().end = sprites.size();
    }
};

Text::Text(std::string_view text, TextStyle style) : state(std::make_unique<State>()) {
    state->text = text;
    state->style = std::move(style);
}

Text::Text(std::string_view text, TextStyle style, Size fixedBox) : Text(text, std::move(style)) {
    box(Box::fixed, fixedBox);
}

Text::~Text() = default;

const std::string& Text::text() const { return state->text; }

void Text::text(std::string_view text) {
    if (text == state->text) return;
    state->text = text;
    state->changed();
}

const TextStyle& Text::style() const { return state->style; }

void Text::style(TextStyle style) {
    if (style == state->style) return;
    // Only another font needs another search; other changes keep the face.
    if (style.font != state->style.font) state->face = nullptr;
    state->style = std::move(style);
    state->changed();
}

void Text::colour(Colour colour) {
    if (colour == state->style.colour) return;
    state->style.colour = colour;
    state->changed();
}

void Text::box(Box box, Size size) {
    if (box == state->box && size == state->size) return;
    state->box = box;
    state->size = size;
    state->changed();
}

Rect Text::textBounds() const { return state->lines().ink(); }
Rect Text::contents() const { return {0, 0, state->lines().size().width, state->lines().size().height}; }

double Text::width() const { return contents().width; }
double Text::height() const { return contents().height; }

// A box that grows both ways ignores its width, so it has to become one that only grows down.
void Text::width(double width) {
    box(state->box == Box::growsBoth ? Box::growsDown : state->box, {width, state->size.height});
}

// Keeps the width the text has now: a growing text 80 wide becomes a fixed box of 80 by `height`.
void Text::height(double height) { box(Box::fixed, {contents().width, height}); }

void Text::draw(Canvas& canvas) const {
    if (state->paintedAt != canvas.pixelsPerUnit() || state->paintedVersion != paintedLettersVersion())
        state->paint(canvas.pixelsPerUnit());
    std::size_t from = 0;
    for (const Strip& strip : state->strips) {
        canvas.drawSharp(strip.page, {&state->sprites[from], strip.end - from});
        from = strip.end;
    }
}
