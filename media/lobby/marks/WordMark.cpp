#include "media/lobby/marks/WordMark.h"

#include <optional>

#include "media/lobby/marks/Devices.h"

namespace lobby {

using namespace art;

namespace {

const Size made{480, 170};
const P middle{240, 92};

struct Drawn {
    Layer whole;
    Layer letters;   // what the gleam runs over
};

Shape leaning(const Shape& shape, double lean) {
    return [=](cairo_t* c) {
        cairo_matrix_t slant{1, 0, -lean, 1, lean * middle.y, 0};
        cairo_save(c);
        cairo_transform(c, &slant);
        shape(c);
        cairo_restore(c);
    };
}

Drawn draw(const Brand& brand) {
    const MarkLook& look = markLook(brand.id);
    Word word(look.text, fitted(look.text, {DISPLAY, 80, 2}, 420 - look.right), {middle.x + look.right, middle.y});
    Shape shape = leaning(word.without(look.gone), look.lean);
    C seam = mul(hex(brand.panel), .8);

    Picture p(made.w, made.h);
    if (look.behind) look.behind(p, word);
    if (look.behind) p.flat([&](cairo_t* c) { stroke(c, shape, plain(al(seam, .9)), 8); });  // keeps the letters apart from it
    gild(p, shape, look.face, look.side);
    if (look.before) look.before(p, word);
    Layer mark = p.finished(al(seam, .96), 3.6);

    Layer whole = sheet(made);
    shadow(whole.c, mark, al(hex(brand.accent), .45), 0, 0, 7, 1.2);
    shadow(whole.c, mark, hex(0x000004, .6), 0, 3, 3);
    mark.put(whole.c);
    Layer faces = sheet(made);
    fill(faces.c, shape, plain(0xffffff));
    return {std::move(whole), std::move(faces)};
}

// A band of light across the letters' faces, `at` units from the left.
void gleam(cairo_t* c, const Layer& letters, double at) {
    for (auto [width, strength] : {std::pair{110., .30}, {40., .70}}) {
        const Stops band{{0, hex(0xffffff, 0)}, {.5, hex(0xfffbe8, strength)}, {1, hex(0xffffff, 0)}};
        Layer light(letters);
        cairo_set_operator(light.c, CAIRO_OPERATOR_IN);
        lin(light.c, at - width / 2, 0, at + width / 2, width * .45, band);
        cairo_paint(light.c);
        light.put(c, 1, CAIRO_OPERATOR_ADD);
    }
}

void twinkle(cairo_t* c, P at, double size) {
    if (size <= 0) return;
    added(c, [&](cairo_t* c) {
        fill(c, disc(at, size), fading(at, size, hex(0xfff6d8, .9)));
        fill(c, spark(at, 4, size * 1.5, size * .12), plain(0xffffff));
    });
}

Layer frame(const Drawn& mark, int number) {
    Layer l(mark.whole);
    if (number > 0) gleam(l.c, mark.letters, -40 + number * 560. / (shimmerFrames - 2));
    auto swell = [&](int brightest) { return 15 * std::max(0., 1 - std::abs(number - brightest) / 2.5); };
    twinkle(l.c, {72, 66}, swell(3));
    twinkle(l.c, {402, 122}, swell(9));
    return l;
}

}  // namespace

Layer wordMark(const Brand& brand, Size size, int number) {
    return atSize(made, size, [&] { return frame(draw(brand), number); });
}

std::vector<Layer> shimmer(const Brand& brand, Size size) {
    std::vector<Layer> frames;
    std::optional<Drawn> mark;
    for (int i = 0; i < shimmerFrames; i++) {
        frames.push_back(atSize(made, size, [&] {
            if (!mark) mark = draw(brand);
            return frame(*mark, i);
        }));
    }
    return frames;
}

}  // namespace lobby
