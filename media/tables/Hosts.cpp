#include "media/tables/Hosts.h"

#include "media/parts/Cheering.h"
#include "media/tables/Cards.h"

namespace art {

namespace {

struct Forearm {
    Point shoulder, elbow, wrist;
};

void foreleg(Figure& figure, const AnimalHost& who, const Forearm& arm) {
    const auto near = [](Point p, double z) { return Vec{p.x, p.y, z}; };
    const Vec wrist = near(arm.wrist, 26), forearm = wrist - near(arm.elbow, 14), way = forearm * (1 / length(forearm));
    Sculpture sculpture;
    sculpture.mass(finish::cloth, 4).chain({{near(arm.shoulder, 0), 11.5}, {near(between(arm.shoulder, arm.elbow, .6), 6), 11}, {near(arm.elbow, 14), 10}, {wrist, 9}}, who.cloth.body);
    sculpture.mass(finish::cloth, 2).limb(wrist - way * 1, 9.6, wrist + way * 2.5, 9.6, who.cuff);
    toes(sculpture.mass(finish::fur), wrist + way * 10, way, 8.6, toneAt(who.paws, .35));
    sculpture.put(figure);
}

void dealing(cairo_t* c, const AnimalHost& who, Luck luck, double rim) {
    Figure host(c);
    Layer body(host.canvas);
    Figure trunk(body);
    Sculpture chest;
    chest.mass(finish::cloth, 10).ball({110, 112, -20}, {46, 36, 24}, who.cloth.body).limb({74, 97, -16}, 16, {146, 97, -16}, 16, who.cloth.body).picture([&](cairo_t* c) {
        Figure dress(c, Area{40, 60, 140, 60});
        who.dress(dress);
        dress.canvas.put(c);
    }, {40, 60, 140, 60});
    chest.put(trunk);
    trunk.canvas.put(body);
    fade(body, painted(plate(-60, -60, 340, rim + 60, 0), white));
    host.lay(body);
    const bool glad = luck == Luck::glad, holds = luck == Luck::calm && who.holds;
    if (glad) for (const double side : {-1., 1.}) foreleg(host, who, {{110 + side * 40, 88}, {110 + side * 74, 82}, {110 + side * 78, 48}});
    who.head(host, luck);
    if (!glad) {
        foreleg(host, who, {{74, 91}, {56, 111}, {84, 115}});
        if (holds) who.holds(host, {176, 66});
        foreleg(host, who, holds ? Forearm{{146, 91}, {174, 103}, {177, 78}} : Forearm{{146, 91}, {164, 111}, {136, 115}});
    }
    host.outline({0x1c0a14, .9}, 1.3);
    place(c, host.canvas, 2);
}

}  // namespace

std::function<void(Figure&, Point grip)> fanOfCards(const Hue& back) {
    return [=](Figure& figure, Point grip) {
        figure.stamp([=](cairo_t* c) {
            for (const double turn : {-.5, -.1, .3}) cardBack(c, grip + dial(turn, 20), 26, back, turn);
        });
    };
}

std::function<void(cairo_t* c, Luck luck)> animalDealer(const AnimalHost& who) {
    return [who](cairo_t* c, Luck luck) { dealing(c, who, luck, hostsRim); };
}

void onTile(Figure& tile, const AnimalHost& who, double x) {
    constexpr double zoom = 1.34;
    tile.stamp(placed([&](cairo_t* c) { dealing(c, who, Luck::calm, 160); }, Point{x, 54} - hostsHead * zoom, zoom));
}

void furryFace(Figure& figure, const Muzzle& face, Luck luck) {
    const bool glad = luck == Luck::glad, sorry = luck == Luck::sorry;
    const double u = face.size;
    Sculpture sculpture;
    Mass& fur = beastHead(sculpture, {.joint = Joint({face.middle.x, face.middle.y, 0}, {.turn = .16, .nod = sorry ? .16 : .02}), .size = u,
                                      .coat = toneAt(face.coat, .35), .mask = mix(toneAt(face.coat, .2), white, .7), .nose = face.nose, .iris = face.iris, .muzzle = .24,
                                      .cheeks = .16, .ears = face.ears, .ear = face.ears == Ears::pointed ? .56 : .8, .within = face.within, .eye = 1.06,
                                      .gaze = {-.1, sorry ? .5 : 0}, .closed = sorry ? .35 : glad ? 1 : 0, .stern = sorry ? -.3 : 0, .laugh = sorry ? 0 : glad ? 1 : .5});
    if (face.markings) fur.picture([&](cairo_t* c) {
        cairo_translate(c, -face.middle.x, -face.middle.y);
        face.markings(c);
    }, {-u * 1.3, -u * 1.3, u * 2.6, u * 2.6});
    sculpture.put(figure);
}

}  // namespace art
