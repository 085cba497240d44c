// Colours, and lists of colours that blend into each other.
#pragma once

#include <cstdint>
#include <initializer_list>
#include <vector>

namespace art {

struct Colour {
    double r = 0, g = 0, b = 0, a = 1;

    constexpr Colour() = default;
    // 0xRRGGBB. The constructor is implicit, so that a plain number can be used as a colour.
    constexpr Colour(std::uint32_t rgb, double alpha = 1)
        : r((rgb >> 16 & 255) / 255.), g((rgb >> 8 & 255) / 255.), b((rgb & 255) / 255.), a(alpha) {}
    constexpr Colour(double r, double g, double b, double a = 1) : r(r), g(g), b(b), a(a) {}
};

constexpr Colour white = 0xffffff, black = 0x000000;

Colour operator*(Colour colour, double brightness);
Colour mix(Colour a, Colour b, double shareOfB);
Colour alpha(Colour colour, double alpha);
Colour saturated(Colour colour, double by);  // `by` 0 returns grey, 1 the unchanged colour

struct Tone {
    double at;  // from 0 to 1
    Colour colour;
};

// Colours at given places, {{0, sand}, {.6, umber}, {1, black}}, or at even distances, {0xffe0a0, 0x8a4a10}.
class Tones : public std::vector<Tone> {
public:
    Tones() = default;
    Tones(std::initializer_list<Tone> tones) : vector(tones) {}
    Tones(std::initializer_list<std::uint32_t> colours);
};

Colour toneAt(const Tones& tones, double place);

// The three tones of a coloured thing: its lit parts, its own colour, its shade.
struct Hue {
    Colour light, body, deep;
};

namespace hue {
constexpr Hue green{0xb4ff6a, 0x2fb52a, 0x0a5220}, blue{0x8ad8ff, 0x1f7ae0, 0x0c2f86},
    red{0xff9a84, 0xdc2a3a, 0x6e0a26}, violet{0xdba6ff, 0x8438e0, 0x37107e}, amber{0xffe88a, 0xf29a14, 0x8a3c06},
    teal{0x8afff0, 0x12a8a8, 0x064a5c}, pink{0xffb0dc, 0xe0388e, 0x6e0e52}, steel{0xc4cfe8, 0x6a7698, 0x2a324e};
}  // namespace hue

// The colours in which each metal reflects light, from its darkest reflection to its brightest.
namespace metal {
extern const Tones gold, silver, steel, bronze, copper, roseGold, oldBronze, seaSilver, brass, iron, chrome;
}  // namespace metal

// Derives a metal from three colours. Its dark and bright reflections alternate like those of `gold`.
Tones metalCurve(Colour shadow, Colour body, Colour light);

}  // namespace art
