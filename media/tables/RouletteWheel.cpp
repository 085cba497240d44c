#include "media/tables/RouletteWheel.h"

#include "media/paint/Noise.h"
#include "media/paint/Text.h"

namespace art {

// Rings of the wheel, as shares of its radius.
constexpr double bowlEdge = .885, pocketsFrom = .72, numbersTo = .565, pocketsTo = .45, ballRadius = .03;

bool isRedNumber(int number) {
    // On the cloth red and black take turns, but for a shift after 10, 18 and 28.
    const bool shifted = (number > 10 && number < 19) || number > 28;
    return number > 0 && (number % 2 == 1) != shifted;
}

const RouletteLook& salonRoulette() {
    static const RouletteLook look{
        .numbers = {0, 32, 15, 19, 4, 21, 2,  25, 17, 34, 6,  27, 13, 36, 11, 30, 8, 23, 10,
                    5, 24, 16, 33, 1, 20, 14, 31, 9,  22, 18, 29, 7,  28, 12, 35, 3, 26},
        .colourOf = [](int number) {
            return Colour(number == 0 ? 0x119a48 : isRedNumber(number) ? 0xd41c34 : 0x1a1a26);
        }};
    return look;
}

namespace {

class Plate {
public:
    Plate(cairo_t* c, Point centre, double radius) : c(c), centre(centre), radius(radius) {}

    Layer sheet() const { return Layer(c, Area{centre.x, centre.y, 0, 0}.grown(radius + 2)); }
    Layer filledDisc(double share, const Paint& paint) const {
        Layer layer = sheet();
        painted(disc(centre, share * radius), paint)(layer);
        return layer;
    }
    Paint ringed(double share, const Tones& tones) const { return around(centre, share * radius, tones); }

    void ring(double share, double width, const Tones& metal) const {
        Layer layer = sheet();
        drawn(disc(centre, share * radius), white, width)(layer);
        shadow(c, layer, {0x100400, .7}, {0, 1}, 1.5);
        lit(layer, matter::cast(metal));
        layer.put(c);
    }

    void standing(const Shape& shape, const Matter& matter, double drop) const {
        Layer layer = sheet();
        painted(shape, white)(layer);
        shadow(c, layer, {0x0a0200, .8}, {drop * .4, drop}, drop * .7);
        lit(layer, matter);
        layer.put(c);
    }

    // Two bright fans, as on a turned surface.
    void sheen(Layer& layer, double strength, double towards) const {
        tint(layer, [&](cairo_t* c) {
            const int wedges = 180;
            for (int i = 0; i < wedges; i++) {
                const double angle = i * 2 * pi / wedges;
                const double light = std::pow(std::abs(std::cos(angle - towards)), 14) +
                                     .45 * std::pow(std::abs(std::cos(angle - towards - 1.1)), 30);
                if (light * strength < .004) continue;
                painted(facet({centre, polar(centre, angle - pi / wedges, radius * 1.1),
                               polar(centre, angle + pi / wedges * 1.04, radius * 1.1)}),
                        {0xfff0d2, std::min(1., light * strength)})(c);
            }
        });
    }

    cairo_t* c;
    Point centre;
    double radius;
};

void woodenRim(const Plate& plate, const RouletteLook& look) {
    const double r = plate.radius;
    Layer rim = plate.filledDisc(1, along(plate.centre + Point{-r / 2, -r}, plate.centre + Point{r / 2, r}, look.wood));
    Dice dice(8);
    tint(rim, [&](cairo_t* c) {  // grain, running round
        for (int i = 0; i < 500; i++) {
            const double angle = dice.between(0, 2 * pi), way = r * dice.between(.78, 1);
            drawn(arc(plate.centre, way, angle, angle + dice.between(.1, .6)),
                  i & 1 ? Colour(0x1c0602, .4) : Colour(0xf0a060, .22), dice.between(.5, 1.5))(c);
        }
    });
    shadow(plate.c, rim, {0x010402, .8}, {r * .018, r * .037}, r * .041);
    lit(rim, {.relief = Relief::bevelled,
              .edge = r * .12,
              .depth = .7,
              .ambient = .7,
              .diffuse = .6,
              .gloss = .5,
              .focus = 24,
              .rim = .3});
    plate.sheen(rim, .22, -.9);
    rim.put(plate.c);
}

// Small lozenges that throw the ball out of its way.
void deflectors(const Plate& plate, const RouletteLook& look) {
    const double r = plate.radius;
    for (int i = 0; i < 8; i++) {
        const double angle = i * pi / 4 + .3;
        const Shape lozenge = facet({{-r * .035, 0}, {0, -r * .013}, {r * .035, 0}, {0, r * .013}});
        plate.standing(moved(turned(lozenge, {0, 0}, angle + (i & 1) * pi / 2), polar(plate.centre, angle, r * .80)),
                       matter::chased(*look.metal, r * .013), 2);
    }
}

Shape pocketOf(Point centre, double outer, double inner, double angle, double half) {
    return {[=](cairo_t* c) {
        cairo_arc(c, centre.x, centre.y, outer, angle - half, angle + half);
        cairo_arc_negative(c, centre.x, centre.y, inner, angle + half, angle - half);
        cairo_close_path(c);
    }};
}

void pockets(const Plate& plate, const RouletteLook& look, double turn) {
    const double r = plate.radius, half = pi / double(look.numbers.size());
    Layer layer = plate.sheet(), walls = plate.sheet();
    for (std::size_t i = 0; i < look.numbers.size(); i++) {
        const double angle = turn + double(i) * 2 * half - pi / 2;
        const Colour colour = look.colourOf(look.numbers[i]);
        const Tones depth{{0, colour * .35}, {.42, colour * .55}, {.44, mix(colour, white, .12)}, {1, colour * .85}};
        painted(pocketOf(plate.centre, r * pocketsFrom, r * pocketsTo, angle, half * 1.02),
                around(plate.centre, r * pocketsTo, r * pocketsFrom, depth))(layer);
        drawn(curve({polar(plate.centre, angle + half, r * pocketsTo),
                     polar(plate.centre, angle + half, r * pocketsFrom)}),
              white, r * .007)(walls);
    }
    plate.sheen(layer, .20, -1.05);
    innerShadow(layer, {0, .8}, {0, 2}, 4);
    layer.put(plate.c);
    lit(walls, matter::cast(*look.metal));
    walls.put(plate.c);
}

void numbers(const Plate& plate, const RouletteLook& look, double turn) {
    const double r = plate.radius, step = 2 * pi / double(look.numbers.size());
    const double size = std::min(r * .1, r * .072 * 37 / double(look.numbers.size()));
    for (std::size_t i = 0; i < look.numbers.size(); i++) {
        const double angle = turn + double(i) * step - pi / 2;
        const Point at = polar(plate.centre, angle, r * (numbersTo + pocketsFrom) / 2 + .5);
        cairo_save(plate.c);
        cairo_translate(plate.c, at.x, at.y);
        cairo_rotate(plate.c, angle + pi / 2);
        label(plate.c, std::to_string(look.numbers[i]), {typeface::heavy, size}, {0, 0},
              {.fill = {{0, white}, {1, 0xf4ead8}}, .drop = .8});
        cairo_restore(plate.c);
    }
}

void coneAndTurret(const Plate& plate, const RouletteLook& look, double turn) {
    const double r = plate.radius, inside = r * pocketsTo;
    Layer cone = plate.filledDisc(pocketsTo - .005, plate.ringed(pocketsTo, look.cone));
    tint(cone, [&](cairo_t* c) {
        for (int i = 0; i < 16; i++) {
            const double angle = turn + i * pi / 8;
            painted(facet({plate.centre, polar(plate.centre, angle, inside * 1.1),
                           polar(plate.centre, angle + pi / 16, inside * 1.1)}),
                    {0x2a0c02, .32})(c);
        }
    });
    innerShadow(cone, {0, .8}, {0, 2}, 5);
    plate.sheen(cone, .34, -.8);
    cone.put(plate.c);
    plate.ring(pocketsTo * .55, r * .01, *look.metal);

    std::vector<Shape> arms;
    for (int i = 0; i < 4; i++) {
        const double angle = turn * .7 + i * pi / 2 + .5;
        arms.push_back(
            strand({plate.centre, polar(plate.centre, angle, inside * .34), polar(plate.centre, angle, inside * .68)},
                   r * .05, r * .026));
        arms.push_back(disc(polar(plate.centre, angle, inside * .70), r * .03));
    }
    const Matter metal = matter::cast(*look.metal);
    plate.standing(together(arms), metal, r * .023);
    for (double share : {.115, .075, .04}) plate.standing(disc(plate.centre, r * share), metal, r * .011);
}

}  // namespace

void rouletteBowl(cairo_t* c, Point centre, double radius, const RouletteLook& look) {
    const Plate plate(c, centre, radius);
    woodenRim(plate, look);
    Layer track = plate.filledDisc(bowlEdge, plate.ringed(bowlEdge, look.track));
    innerShadow(track, {0, .85}, {0, 3}, 6);
    plate.sheen(track, .30, -1.0);
    track.put(c);
    plate.ring(bowlEdge, radius * .015, *look.metal);
    deflectors(plate, look);
}

void rouletteRotor(cairo_t* c, Point centre, double radius, const RouletteLook& look, double turn) {
    const Plate plate(c, centre, radius);
    pockets(plate, look, turn);
    numbers(plate, look, turn);
    plate.ring(pocketsFrom, radius * .014, *look.metal);
    plate.ring(numbersTo, radius * .008, *look.metal);
    plate.ring(pocketsTo, radius * .012, *look.metal);
    coneAndTurret(plate, look, turn);
}

void rouletteBall(cairo_t* c, Point centre, double radius) {
    Layer ball(c, Area{centre.x, centre.y, 0, 0}.grown(radius + 1));
    painted(disc(centre, radius), 0xf8f6f0)(ball);
    shadow(c, ball, {0, .9}, {radius * .23, radius * .38}, radius * .25);
    lit(ball, matter::pearl);
    ball.put(c);
}

void rouletteWheel(cairo_t* c, Point centre, double radius, const RouletteLook& look, double turn, int number) {
    rouletteBowl(c, centre, radius, look);
    rouletteRotor(c, centre, radius, look, turn);
    const auto place = std::find(look.numbers.begin(), look.numbers.end(), number) - look.numbers.begin();
    const double angle = turn + double(place) * 2 * pi / double(look.numbers.size()) - pi / 2;
    rouletteBall(c, polar(centre, angle, radius * .51), radius * ballRadius);
}

}  // namespace art
