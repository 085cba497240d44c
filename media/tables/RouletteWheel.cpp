/*
 * Paints a roulette wheel from a `RouletteLook`, with most sizes given as shares of the radius.
 * `rouletteRing` paints what turns: pockets, numbers, cone and hub, shaded without a direction so
 * that they look right at each turn. `rouletteBowl` lays the fixed light over that ring and adds
 * track, deflectors and finial; `rouletteRim` comes on top. `rouletteWheel` runs them in this
 * order with the ball between bowl and rim, and finds the ball's angle by the same formula as
 * `pockets`. The helpers share a `Wheel`, which carries canvas, centre, radius and look.
 */
#include "media/tables/RouletteWheel.h"

#include "media/paint/Noise.h"
#include "media/paint/Text.h"

namespace art {

// The inner edge of each ring of the wheel, from the rim inwards, as a share of the wheel's radius.
constexpr double rimFrom = .8875, deflectorsAt = .725, numbersFrom = .6625, pocketsFrom = .519, coneFrom = .4125,
                 turretFrom = .25, hubReach = .37, ballAt = .469, ballRadius = .03;
// `veneer` cuts twice as many leaves as this, so each plate sits on a joint between two leaves.
// `lozenges` lays the plates alternately, so the number must be even for the pattern to close.
constexpr int deflectors = 16;

const RouletteLook& salonRoulette() {
    static const RouletteLook look{
        .numbers = {0, 32, 15, 19, 4, 21, 2,  25, 17, 34, 6,  27, 13, 36, 11, 30, 8, 23, 10,
                    5, 24, 16, 33, 1, 20, 14, 31, 9,  22, 18, 29, 7,  28, 12, 35, 3, 26},
        .colourOf = [](int number) {
            // On a real cloth, red and black alternate, but the order changes after 10, 18 and 28.
            const bool shifted = (number > 10 && number < 19) || number > 28;
            // Apart from 0, odd numbers are red up to 10 and from 19 to 28, and even ones
            // elsewhere: 9 is red, 11 is black, 12 is red, 29 is black.
            return Colour(number == 0 ? 0x119a48 : (number % 2 == 1) != shifted ? 0xd41c34 : 0x1a1a26);
        }};
    return look;
}

namespace {

class Wheel {
public:
    // Keeps a reference to `look` and the bare canvas pointer, so both must outlive the wheel and
    // its copies, also those inside shapes and drawings.
    Wheel(cairo_t* c, Point centre, double radius, const RouletteLook& look)
        : c(c), centre(centre), radius(radius), look(look) {}

    Layer sheet() const { return Layer(c, Area{centre.x, centre.y, 0, 0}.grown(radius + 2)); }
    // The first tone lies at `from`, the inner edge. `band` takes its shares the other way round,
    // outer first.
    Paint ringed(double from, double to, const Tones& tones) const {
        return around(centre, radius * from, radius * to, tones);
    }
    Shape band(double outer, double inner) const { return art::ring(centre, radius * outer, radius * inner); }
    Point at(double angle, double share) const { return polar(centre, angle, radius * share); }

    void ring(double share, double width) const {
        Layer layer = sheet();
        drawn(disc(centre, share * radius), white, width * radius)(layer);
        shadow(c, layer, {0x100400, .7}, {0, 1}, 1.5);
        illuminate(layer, matter::cast(*look.metal));
        layer.put(c);
    }

    void standing(const Shape& shape, const Matter& matter, double drop) const {
        Layer layer = sheet();
        painted(shape, white)(layer);
        // `drop` stands for the height above the ground: a drop of 2 gives a shadow .8 to the
        // right, 2 down and 1.4 soft.
        shadow(c, layer, {0x0a0200, .8}, {drop * .4, drop}, drop * .7);
        illuminate(layer, matter);
        layer.put(c);
    }

    // Two bright reflections opposite each other, as on a turned surface.
    Drawing sheen(double strength, double towards) const {
        return [*this, strength, towards](cairo_t* c) {
            const int wedges = 180;
            for (int i = 0; i < wedges; i++) {
                const double angle = i * 2 * pi / wedges;
                // The absolute cosine peaks twice a turn, at `towards` and opposite. The power of
                // 14 makes the peaks narrow; the second term adds a weaker and narrower pair 1.1
                // radians further round.
                const double light = std::pow(std::abs(std::cos(angle - towards)), 14) +
                                     .45 * std::pow(std::abs(std::cos(angle - towards - 1.1)), 30);
                if (light * strength < .004) continue;
                // The wedges reach to 1.1 of the radius, past the rim, so callers confine them
                // with `tint` or `clipped`. Each runs slightly beyond its share of the turn on one
                // side, which closes the seams between neighbours.
                painted(facet({centre, at(angle - pi / wedges, 1.1), at(angle + pi / wedges * 1.04, 1.1)}),
                        {0xfff0d2, std::min(1., light * strength)})(c);
            }
        };
    }

    // The wood's grain. It runs round between two shares of the radius.
    void grain(Layer& wood, double from, double to, int lines) const {
        if (look.lacquered) return;
        const Colour dark = toneAt(look.wood, 1) * .5, light = toneAt(look.wood, 0) * 1.35;
        // A fixed seed gives the same grain each time the wheel is painted.
        SeededRandom random(8);
        tint(wood, [&](cairo_t* c) {
            for (int i = 0; i < lines; i++) {
                const double angle = random.between(0, 2 * pi), distance = radius * random.between(from, to);
                drawn(arc(centre, distance, angle, angle + random.between(.1, .6)),
                      i & 1 ? alpha(dark, .4) : alpha(light, .22), random.between(.5, 1.5))(c);
            }
        });
    }

    cairo_t* c;
    Point centre;
    double radius;
    const RouletteLook& look;
};

// ---------------------------------------------------------------- the turning ring, which is lit the same from all
// sides

Shape pocketOf(const Wheel& wheel, double outer, double inner, double angle, double half) {
    return {[=](cairo_t* c) {
        cairo_arc(c, wheel.centre.x, wheel.centre.y, wheel.radius * outer, angle - half, angle + half);
        // The inner arc runs backwards, so the outline goes out along one side and back along the
        // other. Run forwards, it would cross itself.
        cairo_arc_negative(c, wheel.centre.x, wheel.centre.y, wheel.radius * inner, angle + half, angle - half);
        cairo_close_path(c);
    }};
}

void pockets(const Wheel& wheel, double turn) {
    const auto& numbers = wheel.look.numbers;
    const double half = pi / double(numbers.size()), wall = wheel.radius * .008;
    for (std::size_t i = 0; i < numbers.size(); i++) {
        // Angles grow clockwise from the right, so - pi / 2 puts the first number at the top when
        // `turn` is 0. With 37 numbers the next one follows 9.7 degrees further on.
        const double angle = turn + double(i) * 2 * half - pi / 2;
        const Colour colour = wheel.look.colourOf(numbers[i]);
        // Slightly wider than its share of the turn, so that no gap shows between neighbours.
        painted(pocketOf(wheel, numbersFrom, pocketsFrom, angle, half * 1.02),
                wheel.ringed(pocketsFrom, numbersFrom,
                             {{0, mix(colour, white, .16)}, {.25, colour}, {1, colour * .82}}))(wheel.c);
        painted(
            pocketOf(wheel, pocketsFrom, coneFrom, angle, half * 1.02),
            wheel.ringed(coneFrom, pocketsFrom, {{0, colour * .28}, {.5, colour * .5}, {1, colour * .34}}))(wheel.c);
    }
    // The pockets lie deeper than their numbers.
    drawn(disc(wheel.centre, wheel.radius * (pocketsFrom - .008)), {0, .6}, wheel.radius * .018)(wheel.c);
    drawn(disc(wheel.centre, wheel.radius * (coneFrom + .012)), {0xffffff, .14}, wheel.radius * .012)(wheel.c);
    const Colour bright = toneAt(*wheel.look.metal, .88), dark = toneAt(*wheel.look.metal, .25);
    for (std::size_t i = 0; i < numbers.size(); i++) {
        const double angle = turn + (double(i) + .5) * 2 * half - pi / 2;
        const auto line = [&](double inner, double outer) {
            return curve({wheel.at(angle, inner), wheel.at(angle, outer)});
        };
        drawn(line(pocketsFrom, numbersFrom), alpha(bright, .75), wall * .6)(wheel.c);
        // The dark line is twice as wide as the bright one on top of it, so a quarter of it shows
        // at each side.
        drawn(line(coneFrom, pocketsFrom), dark * .5, wall * 2)(wheel.c);
        drawn(line(coneFrom, pocketsFrom), bright, wall)(wheel.c);
    }
}

void figures(const Wheel& wheel, double turn) {
    const auto& numbers = wheel.look.numbers;
    // Long rows of numbers get smaller figures: with 37, 2.7 / 37 gives .073 of the radius. The
    // limit of .095 takes effect at 28 numbers or fewer.
    const double step = 2 * pi / double(numbers.size()),
                 size = wheel.radius * std::min(.095, 2.7 / double(numbers.size()));
    for (std::size_t i = 0; i < numbers.size(); i++) {
        const double angle = turn + double(i) * step - pi / 2;
        const Point at = wheel.at(angle, (numbersFrom + pocketsFrom) / 2 + .002);
        cairo_save(wheel.c);
        cairo_translate(wheel.c, at.x, at.y);
        // Turns the figure's head outwards: at the top, where the angle is -pi / 2, the rotation
        // is 0 and the number stands upright.
        cairo_rotate(wheel.c, angle + pi / 2);
        label(wheel.c, std::to_string(numbers[i]), {typeface::heavy, size}, {0, 0},
              {.fill = {{0, white}, {1, 0xf4ead8}}, .line = {0x000000, .35}, .lineWidth = size * .04, .drop = 0});
        // The numbers 6 and 9 have a line below them, since they look alike upside down.
        if (numbers[i] == 6 || numbers[i] == 9) painted(art::plate(-size * .27, size * .42, size * .54, size * .09), white)(wheel.c);
        cairo_restore(wheel.c);
    }
}

void cone(const Wheel& wheel, double turn) {
    painted(disc(wheel.centre, wheel.radius * coneFrom), wheel.ringed(0, coneFrom, wheel.look.cone))(wheel.c);
    for (int i = 0; i < 16; i++) {
        // Sixteen facets, each half as wide as its step, so darkened and plain wedges alternate.
        const double angle = turn + i * pi / 8;
        painted(facet({wheel.centre, wheel.at(angle, coneFrom), wheel.at(angle + pi / 16, coneFrom)}),
                alpha(toneAt(wheel.look.cone, 1) * .55, .30))(wheel.c);
    }
    painted(disc(wheel.centre, wheel.radius * coneFrom),
            wheel.ringed(coneFrom * .8, coneFrom, {{0, {0, 0}}, {1, {0, .6}}}))(wheel.c);
}

// The handle's four arms, bright along their backs.
void fourArms(const Wheel& wheel, Layer& layer, double turn) {
    const Colour bright = toneAt(*wheel.look.metal, .92), body = toneAt(*wheel.look.metal, .5),
                 dark = toneAt(*wheel.look.metal, .12);
    const auto arms = [&](double width, Colour colour) {
        for (int i = 0; i < 4; i++) {
            const double angle = turn + i * pi / 2 + .5;
            painted(strand({wheel.centre, wheel.at(angle, turretFrom * .5), wheel.at(angle, turretFrom * .92)},
                           wheel.radius * .055 * width, wheel.radius * .026 * width),
                    colour)(layer);
            painted(disc(wheel.at(angle, turretFrom * .93), wheel.radius * .026 * width), colour)(layer);
        }
    };
    // From broad and dark to narrow and bright, so the arms look round without light from one side
    // and can turn with the ring.
    arms(1, dark);
    arms(.84, body);
    arms(.4, bright);
}

void hub(const Wheel& wheel, double turn) {
    Layer layer = wheel.sheet();
    if (wheel.look.hub) {
        cairo_save(layer);
        cairo_translate(layer, wheel.centre.x, wheel.centre.y);
        cairo_rotate(layer, turn);
        // The look's own hub is drawn around {0, 0} in units of which 50 make `hubReach`. At
        // radius 100 one unit becomes .74.
        cairo_scale(layer, wheel.radius * hubReach / 50, wheel.radius * hubReach / 50);
        wheel.look.hub(layer);
        cairo_restore(layer);
    } else {
        fourArms(wheel, layer, turn);
    }
    shadow(wheel.c, layer, {0x0a0200, .75}, {0, 0}, wheel.radius * .014, 1.3);
    layer.put(wheel.c);
}

// ---------------------------------------------------------------- the parts that don't turn

// Pieces of wood around the track, between cords of metal. The grain of each runs in another direction than its
// neighbours'.
void veneer(const Wheel& wheel, Layer& wood) {
    constexpr double from = .752, to = .862;
    const Colour light = toneAt(wheel.look.wood, 0), dark = toneAt(wheel.look.wood, 1);
    const int leaves = 2 * deflectors;
    SeededRandom random(5);
    tint(wood, [&](cairo_t* c) {
        for (int i = 0; i < leaves; i++) {
            const double half = pi / leaves, angle = (i + .5) * 2 * half;
            const Shape leaf = pocketOf(wheel, to, from, angle, half);
            painted(leaf, i % 2 ? alpha(light * 1.25, .55) : alpha(dark, .45))(c);
            clipped(leaf, [&](cairo_t* c) {
                for (int line = 0; line < 9; line++) {
                    // The grain leans one way in even leaves and the other way in odd ones. Lines
                    // lie up to 1.6 half-widths from the leaf's middle so as to fill the corners
                    // too, and `clipped` cuts off what sticks out.
                    const double lean = (i % 2 ? 1 : -1) * half * .9, at = angle + random.between(-1.6, 1.6) * half;
                    drawn(curve({wheel.at(at - lean, from), wheel.at(at + lean, to)}), i % 2 ? alpha(dark, .3) : alpha(light, .22), random.between(.6, 1.8))(c);
                }
            })(c);
        }
    });
    const Colour bright = toneAt(*wheel.look.metal, .85);
    for (const double share : {from, to}) {
        drawn(disc(wheel.centre, wheel.radius * share), {0x0a0200, .6}, wheel.radius * .011)(wood);
        drawn(disc(wheel.centre, wheel.radius * share), bright, wheel.radius * .006)(wood);
    }
}

// The track is hollow. So its near side lies in the shade of the rim, and its far side in the lamp's light.
void bowlLight(const Wheel& wheel, Layer& wood) {
    const double r = wheel.radius;
    // Runs from the upper left to the lower right, dark first: the opposite of `oneLamp`, where
    // the raised rim is bright at the upper left.
    tint(wood, filled(along(wheel.at(-2.4, rimFrom), wheel.at(-2.4 + pi, rimFrom),
        {{0, {0x080002, .72}}, {.2, {0x080002, .4}}, {.5, {0x080002, .08}}, {.72, {0xffe8c4, .05}}, {1, {0xffe8c4, .3}}})));
    tint(wood, wheel.sheen(.26, -1.0));
    tint(wood, [&](cairo_t* c) {  // reflections of the lamp and a window in the lacquer
        Layer gloss(c);
        drawn(arc(wheel.centre, r * .825, .32, 1.22), {0xfff8ec, .85}, r * .02)(gloss);
        drawn(arc(wheel.centre, r * .70, .5, 1.0), {0xfff8ec, .5}, r * .012)(gloss);
        drawn(arc(wheel.centre, r * .84, -2.1, -1.7), {0xdce8ff, .35}, r * .012)(gloss);
        blur(gloss, r * .008);
        gloss.put(c);
    });
}

void track(const Wheel& wheel) {
    Layer wood = wheel.sheet();
    const Tones& tones = wheel.look.wood;
    const Colour lit = toneAt(tones, 0), body = toneAt(tones, .5), dark = toneAt(tones, 1);
    // The wood goes on to .93, under the rim, so no gap can open where the rim starts at
    // `rimFrom`.
    painted(wheel.band(.93, numbersFrom), wheel.ringed(numbersFrom, rimFrom,
                                                       {{0, dark * .7},
                                                        {.12, body * .8},
                                                        {.42, mix(body, lit, .6)},
                                                        {.5, dark},
                                                        {.58, body},
                                                        {.9, mix(body, lit, .35)},
                                                        {1, dark * .6}}))(wood);
    wheel.grain(wood, numbersFrom, rimFrom, 300);
    if (wheel.look.lacquered) {
        const Shape deck = wheel.band(.872, .765);
        painted(deck, wheel.ringed(.765, .872, {0xa86c34, 0xe0a868, 0xb87c40}), [&](cairo_t* c) {
            for (const double ring : {.79, .818, .846}) drawn(disc(wheel.centre, wheel.radius * ring), {0x4a2408, .7}, 1.4)(c);
            // Joints of the boards: `i % 4` shifts each by a row, so joint 6 runs from .819 to
            // .846.
            for (int i = 0; i < 48; i++) drawn(curve({wheel.at(i * pi / 24, .765 + i % 4 * .027), wheel.at(i * pi / 24, .792 + i % 4 * .027)}),
                {0x4a2408, .7}, 1.4)(c);
        })(wood);
    } else {
        veneer(wheel, wood);
    }
    bowlLight(wheel, wood);
    wood.put(wheel.c);
    // These rings throw their shadow downwards and so belong to the fixed parts, though two of
    // them lie on the ring that turns; a circle looks the same at each turn.
    wheel.ring(numbersFrom, .014);
    wheel.ring(pocketsFrom, .007);
    wheel.ring(coneFrom, .010);
}

// Small metal plates that deflect the ball. Every second plate lies across the ball's path.
void lozenges(const Wheel& wheel) {
    const double r = wheel.radius;
    const Shape lozenge = facet({{-r * .036, 0}, {0, -r * .013}, {r * .036, 0}, {0, r * .013}});
    for (int i = 0; i < deflectors; i++) {
        const double angle = i * 2 * pi / deflectors;
        // Turned around its own middle first, then moved to its place. Plate 0 points along the
        // radius and so bars the ball's path; plate 1, a quarter turn further, lies along it.
        wheel.standing(moved(turned(lozenge, {0, 0}, angle + (i & 1) * pi / 2), wheel.at(angle, deflectorsAt)),
                       matter::chased(*wheel.look.metal, r * .013), 2);
    }
}

void lightOnRing(const Wheel& wheel) {
    const Shape all = disc(wheel.centre, wheel.radius * numbersFrom);
    clipped(all, wheel.sheen(.17, -.95))(wheel.c);
    const Point from = wheel.at(-2.2, numbersFrom), to = wheel.at(-2.2 + pi, numbersFrom);
    painted(all, along(from, to, {{0, {0xfff2d8, .10}}, {.45, {0, 0}}, {1, {0, .34}}}))(wheel.c);
    // Shifted by {2, 4}, the dark line shows inside the ring at the upper left, as the shade of
    // the track. `track` then covers what lies outside `numbersFrom`.
    drawn(disc(wheel.centre + Point{2, 4}, wheel.radius * numbersFrom), {0, .35}, wheel.radius * .03)(wheel.c);
}

void finial(const Wheel& wheel) {
    // From large to small, so that each smaller disc throws its shadow on the one before.
    for (double share : {.085, .06, .034})
        wheel.standing(disc(wheel.centre, wheel.radius * share), matter::cast(*wheel.look.metal), wheel.radius * .011);
}

}  // namespace

// The light of one lamp at the upper left: a broad gloss there, and shade on the opposite side.
static void oneLamp(const Wheel& wheel) {
    const double r = wheel.radius, rimTo = wheel.look.rimTo;
    painted(wheel.band(rimTo + .005, rimFrom), along(wheel.at(-2.4, rimTo), wheel.at(-2.4 + pi, rimTo),
            {{0, {0xfff0d0, .1}}, {.3, {0xfff0d0, 0}}, {.48, {0x000008, 0}}, {.74, {0x000008, .4}}, {1, {0x000008, .8}}}))(wheel.c);
    Layer gloss = wheel.sheet();
    // A narrow rim gets a narrower gloss: with `rimTo` 1 the rim is .1125 broad and the limit of
    // .03 holds, with .95 it is .0625 broad and the line .026.
    drawn(arc(wheel.centre, r * (rimFrom + (rimTo - rimFrom) * .45), -3.05, -1.65), white, r * std::min(.03, (rimTo - rimFrom) * .42))(gloss);
    blur(gloss, r * .012);
    gloss.put(wheel.c);
}

void rouletteRing(cairo_t* c, Point centre, double radius, const RouletteLook& look, double turn) {
    const Wheel wheel(c, centre, radius, look);
    pockets(wheel, turn);
    figures(wheel, turn);
    cone(wheel, turn);
    hub(wheel, turn);
}

void rouletteBowl(cairo_t* c, Point centre, double radius, const RouletteLook& look) {
    const Wheel wheel(c, centre, radius, look);
    lightOnRing(wheel);
    track(wheel);
    lozenges(wheel);
    finial(wheel);
}

void rouletteRim(cairo_t* c, Point centre, double radius, const RouletteLook& look) {
    const Wheel wheel(c, centre, radius, look);
    Layer rim = wheel.sheet();
    painted(wheel.band(look.rimTo, rimFrom),
            along(centre + Point{-radius / 2, -radius}, centre + Point{radius / 2, radius}, look.wood))(rim);
    wheel.grain(rim, rimFrom, 1, 400);
    // The bevel takes less than half the rim's breadth, so the inner and the outer edge leave a
    // flat part between them.
    illuminate(rim, {.relief = Relief::bevelled,
                     .edge = radius * std::min(.05, (look.rimTo - rimFrom) * .45),
                     .depth = .8,
                     .ambient = .7,
                     .diffuse = .6,
                     .gloss = .5,
                     .focus = 24,
                     .rim = .3});
    tint(rim, wheel.sheen(.22, -.9));
    // The rim lies higher than the track, and throws a shadow on it.
    clipped(disc(centre, radius * rimFrom), [&](cairo_t* c) {
        shadow(c, rim, {0, .85}, {radius * .035, radius * .06}, radius * .05, 1.1);
    })(c);
    rim.put(c);
    wheel.ring(rimFrom, .013);
    if (look.rimTo < .98) wheel.ring(look.rimTo, .012);
    oneLamp(wheel);
}

void rouletteBall(cairo_t* c, Point centre, double radius) {
    Layer ball(c, Area{centre.x, centre.y, 0, 0}.grown(radius + 1));
    painted(disc(centre, radius), 0xf8f6f0)(ball);
    illuminate(ball, matter::pearl);
    ball.put(c);
}

void rouletteWheel(cairo_t* c, Point centre, double radius, const RouletteLook& look, double turn, int number) {
    // The whole wheel is collected first, so the last shadow is that of its outline and not one
    // for each part.
    Layer whole(c, Area{centre.x, centre.y, 0, 0}.grown(radius + 2));
    rouletteRing(whole, centre, radius, look, turn);
    rouletteBowl(whole, centre, radius, look);
    // 17 is at index 8 of the salon's numbers, about 78 degrees clockwise from the top at turn 0.
    // A number that the look doesn't have gives the index past the end, a full turn, and the ball
    // lands in the first pocket.
    const auto place = std::find(look.numbers.begin(), look.numbers.end(), number) - look.numbers.begin();
    const Point ball =
        polar(centre, turn + double(place) * 2 * pi / double(look.numbers.size()) - pi / 2, radius * ballAt);
    painted(disc(ball + Point{radius * .008, radius * .014}, radius * ballRadius), {0, .5})(whole);
    rouletteBall(whole, ball, radius * ballRadius);
    rouletteRim(whole, centre, radius, look);
    shadow(c, whole, {0x010402, .8}, {radius * .018, radius * .037}, radius * .041);
    whole.put(c);
}

}  // namespace art
