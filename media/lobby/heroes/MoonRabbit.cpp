#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/heroes.h"

namespace art::greeter {

namespace rabbit {

constexpr Colour coat = 0xf2ecff, robe = 0xe4203c, gold = 0xffac14, night = 0x2a50d8, rosy = 0xff90b0, wood = 0xc87830;

void cloud(Sculpture& s) {
    Mass& puffs = s.mass({.gloss = .05, .fuzz = .6, .flesh = .5, .glow = .1}, 10);
    for (const auto& [x, y, z, r] : {std::tuple{-124., -16., 40., 24.}, {-96., -6., 96., 22.}, {-52., -4., 112., 24.}, {-8., -2., 116., 20.}, {-70., -14., 60., 34.}, {0., -12., 60., 34.}, {-134., -4., 70., 15.}})
        puffs.ball({x, y, z}, r, 0xe4ecff);
}

void gown(Sculpture& s) {
    const Joint seat({-28, -8, 0});
    s.mass(finish::silk, 24).on(seat).ball({0, -94, 0}, {76, 80, 62}, robe).ball({0, -158, 0}, {60, 50, 46}, robe).ball({-62, -44, 24}, {46, 46, 54}, robe).ball({62, -44, 20}, {46, 46, 50}, robe)
        .pattern([](Vec at, Colour before) {  // golden clouds on it
            const double x = at.x / 46 + (int(std::floor(at.y / 34 + 20)) % 2 ? .5 : 0), u = (x - std::floor(x) - .5) * 46, v = at.y - (std::floor(at.y / 34) + .5) * 34;
            return mix(0xffc040, before, smooth(1, 2.2, std::abs(std::hypot(u, v) - 7)));
        });
    s.mass(finish::silk, 0).on(seat.at({0, -112, 0}, {.nod = pi / 2 - .06})).ring({}, 70, 11, night);
    Mass& hem = s.mass(finish::silk, 2).on(seat);
    hem.chain({{{-40, -196, 30}, 8}, {{-12, -160, 56}, 8}, {{24, -126, 66}, 8}}, gold).chain({{{40, -196, 30}, 8}, {{16, -168, 54}, 8}, {{-4, -150, 58}, 8}}, gold);
    const Joint sole({-108, -44, 92}, {.turn = -.25, .nod = -.1, .tilt = -.3});
    s.mass(finish::fur, 6).on(sole).ball({}, {27, 44, 18}, coat);
    Mass& pads = s.mass(finish::hide, 2).on(sole).ball({0, 14, 12}, {14, 15, 9}, rosy);
    for (int toe = -1; toe <= 1; toe++) pads.ball({toe * 13., -20 + std::abs(toe) * 5., 13}, {5.6, 7, 5}, rosy);
}

void mortar(Sculpture& s, const Joint& at) {
    s.mass(finish::stone, 0).on(at).turnery(blob("0,-44 | 46,-46 50,-72 | 62,-74 | 62,-42 48,-12 34,0 | 0,0 |"), {}, 0x96a4dc).pattern([](Vec p, Colour before) {
        const double wave = p.y + 34 + 5 * std::sin(std::atan2(p.x, p.z) * 12);
        return mix(0x4a58a8, before, smooth(1.4, 2.6, std::min(std::abs(wave), std::abs(wave - 12))));
    });
    s.mass({.gloss = .3, .focus = 12, .fuzz = .3, .flesh = .5, .glow = .25}, 8).on(at).ball({0, -68, 0}, {48, 18, 48}, 0xfff4dc).ball({-20, -80, 14}, {20, 12, 18}, 0xfff4dc);
}

}  // namespace rabbit

// It sits on its cloud and pounds the moon's rice.
void moonRabbit(Figure& p) {
    using namespace rabbit;
    Sculpture s;
    cloud(s);
    gown(s);
    const Joint bowl({62, 0, 104}, {.nod = .16});
    const Vec foot{62, -72, 106}, top{112, -318, 84};
    mortar(s, bowl);
    s.mass(finish::wood, 4).chain({{foot, 15}, {between(foot, top, .22), 15}, {between(foot, top, .32), 8}, {between(foot, top, .8), 8}, {between(foot, top, .88), 14}, {top, 14}}, wood);
    const auto grip = [&](double share) { return between(foot, top, share); };
    sleeve(s, {.from = {28, -184, 14}, .elbow = {92, -176, 30}, .to = grip(.66) + Vec{-4, 4, 6}, .width = 38, .coat = coat, .foot = coat, .way = {-1, -.1, .4}}, finish::silk, robe, gold);
    sleeve(s, {.from = {-82, -184, 14}, .elbow = {-66, -126, 84}, .to = grip(.42) + Vec{-8, 0, 14}, .width = 38, .coat = coat, .foot = coat, .way = {1, -.1, .4}}, finish::silk, robe, gold);
    Mass& fur = beastHead(s, {.joint = Joint({-32, -252, 26}, {.turn = .22, .nod = .04, .tilt = .1}), .size = 64, .coat = coat, .mask = 0xffffff, .nose = 0xf06a90, .iris = 0xd82a5a, .muzzle = .2, .broad = .95,
                              .cheeks = .28, .ears = Ears::tall, .ear = .92, .within = rosy, .eye = 1.42, .gaze = {.1, 0}, .closed = -.1, .laugh = 1, .jaw = .08});
    for (const double side : {-1., 1.}) fur.dye(Vec{side * .66, .3, .8} * 64, Vec{.2, .14, .4} * 64, rosy, 1);
    s.put(p);
    for (int i = 0; i < 10; ++i) {
        const Point at{64 + std::sin(i * 2.4) * (20 + i * 4.), -92 - i * 11.};
        p.lamp(at, 8, {0xffe08a, .7});
        p.mark(star(at, 4, 3 + i % 4 * 1.6, 1.2, i), 0xfffbe0);
    }
}

}  // namespace art::greeter
