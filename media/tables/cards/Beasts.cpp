#include "media/tables/cards/Beasts.h"

#include "media/parts/BeastHead.h"
#include "media/parts/SkyDragonHead.h"
#include "media/tables/cards/Props.h"

namespace art {

namespace {

// ---------------------------------------------------------------- the dragon

constexpr Hue dragonHide{0x8fe0ff, 0x2f7ff0, 0x142c94};

void dragonNeck(Figure& figure) {
    Sculpture sculpture;
    Mass& scales = sculpture.mass(finish::scales, 6);
    scales.chain({{{100, 214, -30}, 36}, {{66, 178, -26}, 32}, {{52, 134, -20}, 27}, {{80, 92, -12}, 24}}, dragonHide.body);
    scales.pattern([](Vec at, Colour before) {  // plates on his belly
        const double aside = at.x - 58 - std::max(0., at.y - 130) * .34;
        if (aside < 12) return before;
        return std::fmod(at.y + aside * .4 + 400, 12) < 1.6 ? Colour(0xb8741c) : Colour(0xffe2a0);
    });
    Mass& comb = sculpture.mass({.gloss = .3, .focus = 14, .fuzz = .3, .flesh = .4}, 0);
    for (const Point root : Line{"66,202 44,180 32,156 29,130 38,104"}) comb.limb({root.x, root.y, -20}, 8, {root.x - 22, root.y - 14, -26}, 1, 0xe8541c).dye({root.x - 24, root.y - 16, -26}, {14, 14, 14}, 0xffc84c, 1);
    sculpture.put(figure);
}

void dragonParts(Figure& figure, Luck luck) {
    dragonNeck(figure);
    skyDragonHead(figure, dragonHide, luck == Luck::sorry ? .82 : 0);
}

// ---------------------------------------------------------------- the tiger

constexpr Hue tigerCoat{0xffc458, 0xf5841c, 0xb8420c};
constexpr Colour tigerWhite = 0xfff6e6, tigerBlack = 0x24100c;

// Bent bands that run together towards the back of the head and thin out before the face.
Colour striped(Vec at, Colour before) {
    const double wave = std::sin(at.y * .24 + std::abs(at.x) * .1 + std::sin(at.x * .13) * 1.4), edge = .4 + std::clamp((at.z - 16) * .03, 0., .8);
    return before.b < .55 && wave > edge ? tigerBlack : before;
}

void tigerParts(Figure& figure, Luck luck) {
    Sculpture sculpture;
    Mass& neck = sculpture.mass(finish::fur, 14);
    neck.chain({{{66, 222, -40}, 58}, {{66, 170, -34}, 50}, {{78, 112, -20}, 36}}, tigerCoat.body).dye({118, 190, 10}, {34, 90, 70}, tigerWhite, .7).pattern([](Vec at, Colour before) {
        return striped({at.x - 70, at.y * .8, 0}, before);
    });
    const Joint joint({92, 82, 0}, {.turn = .62, .nod = -.06, .tilt = -.05});
    Mass& head = beastHead(sculpture, {.joint = joint, .size = 54, .coat = tigerCoat.body, .mask = tigerWhite, .nose = 0xe07880, .iris = 0xd8e038, .muzzle = .5, .broad = 1.34, .high = .92,
                                       .cheeks = .5, .ears = Ears::round, .ear = .9, .within = tigerWhite, .eye = .92, .gaze = {-.25, 0}, .closed = luck == Luck::sorry ? .6 : .2,
                                       .stern = luck == Luck::sorry ? -.1 : .5, .laugh = luck == Luck::sorry ? .4 : 1.5, .fangs = 1.5});
    head.pattern(striped);
    for (const double side : {-1., 1.}) head.dye({side * 20, -24, 40}, {12, 7, 20}, tigerWhite, .5);
    sculpture.put(figure);
}

// Light between the beasts: it leaves the winner's mouth, and reaches the loser from the right edge.
void lightning(cairo_t* c, Luck luck) {
    const char* sent[] = {"150,112 166,100 | 172,112 | 190,96 | 196,106 | 214,92", "152,116 170,120 | 178,112 | 194,124 | 212,116"};
    const char* met[] = {"214,96 200,104 | 196,94 | 184,102", "214,120 202,114 | 198,124 | 182,118"};
    Layer bolt(c);
    for (const char* way : luck == Luck::glad ? sent : met) painted(strand(way, luck == Luck::glad ? 3 : 6, luck == Luck::glad ? 7 : 2), white)(bolt);
    shadow(c, bolt, 0x6ac0ff, {}, 8, 2.6);
    bolt.put(c);
    if (luck == Luck::sorry)
        for (int i = 0; i < 7; i++) painted(star(polar({184, 106}, i * .9, 16 + i % 3 * 8), 4, 6, 1.8), 0xeaf8ff)(c);
}

// Three strokes across the muzzle.
void slashes(cairo_t* c) {
    Layer cut(c);
    for (int i = 0; i < 3; i++) painted(strand({{212. - i * 15, 58. + i * 3}, {190. - i * 14, 92.}, {176. - i * 12, 132.}}, 1, 5), white)(cut);
    shadow(c, cut, 0xffa030, {}, 6, 2.4);
    cut.put(c);
}

Drawing beast(void (*parts)(Figure&, Luck), Colour outline, Luck luck, double foot) {
    return [=](cairo_t* c) {
        const Area room{-14, -12, 236, 224};
        Layer layer(c, room);
        cairo_save(layer);
        if (luck != Luck::calm) {
            const double up = luck == Luck::glad ? 1 : -1;
            cairo_translate(layer, 84 - up * 3, 190 - up * 4);
            cairo_rotate(layer, -.11 * up);
            cairo_scale(layer, 1 + .05 * up, 1 + .05 * up);
            cairo_translate(layer, -84, -190);
        }
        Figure figure(layer, Area{0, 0, beastSize.w, beastSize.h + 8});
        parts(figure, luck);
        figure.outline(outline, 1.4);
        figure.canvas.put(layer);
        cairo_restore(layer);
        if (luck == Luck::sorry) tint(layer, filled({0x14143c, .34}));
        fade(layer, foot > 0 ? painted(plate(room.x, room.y, room.w, foot - room.y), white) : filled(down(176, 199, {{0, white}, {1, {0xffffff, 0}}})));
        layer.put(c);
    };
}

}  // namespace

void dragonBust(cairo_t* c) { beast(dragonParts, 0x0a1040, Luck::calm, 0)(c); }

void tigerBust(cairo_t* c) { beast(tigerParts, 0x2a0c04, Luck::calm, 0)(c); }

Point onBeast(Luck luck, Point atRest) {
    if (luck == Luck::calm) return atRest;
    const double up = luck == Luck::glad ? 1 : -1;
    const Point pivot{84, 190};
    return polar(pivot - Point{3, 4} * up, angleOf(pivot, atRest) - .11 * up, distance(pivot, atRest) * (1 + .05 * up));
}

Drawing dragonIn(Luck luck, double foot) {
    const Drawing head = beast(dragonParts, 0x0a1040, luck, foot);
    if (luck == Luck::calm) return head;
    return all({head, luck == Luck::glad ? Drawing([](cairo_t* c) { lightning(c, Luck::glad); }) : Drawing(slashes)});
}

Drawing tigerIn(Luck luck, double foot) {
    const Drawing head = beast(tigerParts, 0x2a0c04, luck, foot);
    if (luck == Luck::calm) return head;
    if (luck == Luck::sorry) return all({head, [](cairo_t* c) { lightning(c, Luck::sorry); }});
    return all({head, [](cairo_t* c) {
                    Figure arm(c, Area{90, 90, 120, 110});
                    Sculpture raised;
                    paw(raised, {}, {.from = {92, 214, 0}, .elbow = {134, 192, 20}, .to = {170, 158, 40}, .width = 38, .coat = tigerCoat.body, .foot = 0xffd8a0, .way = {.5, -.8, .2}, .claws = true});
                    raised.put(arm);
                    arm.outline(0x2a0c04, 1.4);
                    arm.canvas.put(c);
                }});
}

}  // namespace art
