#include "media/parts/Actor.h"

#include "media/parts/Dolls.h"
#include "media/parts/Sleeves.h"
#include "media/sculpt/Sculpture.h"

#include <ranges>

namespace art {

namespace {

double halfWidth(const Actor& who, double y) {
    struct Measure {
        double y, man, woman;
    };
    constexpr Measure all[] = {{-.12, .5, .36}, {0, .94, .78}, {.06, 1.36, 1.1}, {.14, 1.5, 1.2}, {.26, 1.42, 1.1}, {.38, 1.34, 1.12},
                               {.64, 1.14, .78}, {.82, 1.14, 1.02}, {1, 1.18, 1.2}, {1.3, 1.2, 1.3}};
    for (std::size_t i = 1; i < std::size(all); ++i)
        if (y <= all[i].y || i + 1 == std::size(all)) {
            const double t = (y - all[i - 1].y) / (all[i].y - all[i - 1].y);
            return who.build * lerp(who.face.man ? all[i - 1].man : all[i - 1].woman, who.face.man ? all[i].man : all[i].woman, t);
        }
    return 1;
}

constexpr double headZoom = 1.03;  // hardly larger than a body's measure: they are grown up

}  // namespace

Point Actor::neck() const { return face.centre + Point{-std::sin(tilt) * 1.5 - face.turn * .25, 1.78} * u(); }

Point Actor::at(double x, double y) const {
    const Point spine = neck() + Point{hips.x * y + belly * std::sin(pi * std::clamp(y, 0., 1.)), hips.y * y} * u();
    const double slope = lerp(shoulders, -shoulders * .8, std::clamp(y, 0., 1.)) / 2.6, width = x * halfWidth(*this, y) * u();
    return spine + Point{width, width * slope};
}

Point Actor::shoulder(double side) const { return at(side * .86, .13); }
double Actor::armWidth() const { return u() * (face.man ? .84 : .72) * std::sqrt(build); }

Shape Actor::covering(const Line& neckline, double hem, double loose, const Line& skirt) const {
    Line line;
    const Node& end = neckline.back();
    if (end.x > -neckline.front().x) line.push_back(at(-end.x, end.y));  // the other shoulder is covered as far
    for (const Node& node : neckline) line.push_back({at(node.x, node.y), node.corner});
    constexpr double heights[] = {.14, .26, .38, .5, .64, .82, 1., 1.16};
    const double from = neckline.back().y + .05, to = hem - .04;
    for (const double y : heights)
        if (y > from && y < to) line.push_back(at(loose, y));
    if (skirt.empty()) {
        line.push_back({at(loose, hem), corner});
        line.push_back({at(-loose, hem), corner});
    }
    line.insert(line.end(), skirt.begin(), skirt.end());
    for (const double y : std::views::reverse(heights))
        if (y > from && y < to) line.push_back(at(-loose, y));
    return blob(line);
}

Bend bones(const Actor& who, const Reach& reach) {
    const Point from = who.shoulder(reach.side), wanted = who.neck() + reach.hand * who.u();
    const double bone = who.u() * (who.face.man ? 2.3 : 2.15) * reach.bones, way = std::min(distance(from, wanted), bone * 1.97), angle = angleOf(from, wanted);
    const double out = std::sqrt(bone * bone - way * way / 4);
    // Elbows go outwards, and they are heavy.
    const Point middle = polar(from, angle, way / 2), bends[] = {polar(middle, angle - pi / 2, out), polar(middle, angle + pi / 2, out)};
    const auto ease = [&](Point elbow) { return reach.bow * (.6 * reach.side * elbow.x + elbow.y); };
    return {from, ease(bends[0]) > ease(bends[1]) ? bends[0] : bends[1], polar(from, angle, way)};
}

Hand handOf(const Actor& who, const Reach& reach) {
    const Bend bent = bones(who, reach);
    const double way = angleOf(bent.elbow, bent.wrist) + reach.turn;
    const double thumb = reach.thumb != 0 ? reach.thumb : std::cos(way) > 0 ? -1 : 1;
    return {polar(bent.wrist, way, -who.u() * .08), way, who.u() * (who.face.man ? 1.75 : 1.5), who.face.skin, thumb, .2, thumb == reach.side};
}

void reach(Figure& p, const Actor& who, const Reach& reach) {
    const Bend bent = bones(who, reach);
    Hand hand = handOf(who, reach);
    const bool gloved = reach.glove.a > 0;
    if (gloved) hand.skin = reach.glove;
    DressedArm arm{.bones = bent, .width = who.armWidth(), .skin = hand.skin,
                   .grasp = reach.grasp, .hand = hand,
                   .cloth = reach.cloth.body, .covered = reach.sleeve, .cuff = reach.cuff, .flare = reach.flare};
    if (gloved) {  // up to above the elbow, where the bare arm or a sleeve comes out
        arm.width *= .85;
        arm.covered = .36;
        arm.cuff = mix(reach.glove, white, .3);
        arm.flare = .85;
        if (reach.sleeve == 0) arm.cloth = who.face.skin, arm.weave = matter::skin;
    }
    dressedArm(p, arm);
}

void body(Figure& p, const Actor& who) {
    {
        const Leaning leaning(p, who.face, who.tilt);
        const LargeHead large(p, who.face, headZoom);
        hairBehind(p, who.face, who.hair);
    }
    const double u = who.u();
    const auto at = [&](double x, double y) { return Node(who.at(x, y)); };
    const Point chin = who.face.centre + Point{-std::sin(who.tilt) * .8 - who.face.turn * .12, .8} * u, pit = who.neck();
    Sculpture sculpture;
    Mass& skin = sculpture.mass(finish::skin, .4 * u);
    torso(skin, who.torso(), blob({at(0, -.02), at(-.62, .005), at(-.92, .05), at(-1, .14), at(-1, .26), at(-1, .38), at(-1, .64), at(-1, .82), {who.at(-1, 1), corner},
                                   {who.at(1, 1), corner}, at(1, .82), at(1, .64), at(1, .38), at(1, .26), at(1, .14), at(.92, .05), at(.62, .005)}),
          who.face.skin, 2.4 * u);
    art::neck(skin, chin, pit, u * (who.face.man ? 1.04 : .8), who.face.skin);
    sculpture.put(p);
}

void head(Figure& p, const Actor& who, const Drawing& within) {
    const Leaning leaning(p, who.face, who.tilt);
    const LargeHead large(p, who.face, headZoom);
    if (who.hair.cut == Cut::cropped || who.hair.cut == Cut::bun) ears(p, who.face);
    face(p, who.face);
    hairBefore(p, who.face, who.hair);
    if (within) within(p.canvas);
}

void leg(Figure& p, const Bend& joints, double width, const Matter& weave, const Paint& cloth) {
    const auto& [hip, knee, ankle] = joints;
    const auto at = [&](Point place, double z = 0) { return Vec{place.x, place.y, z * width}; };
    const Colour ground = plain(weave);
    const double shin = angleOf(knee, ankle), back = std::sin(angleOf(hip, knee) - shin) > 0 ? pi / 2 : -pi / 2;
    const Point calf = polar(between(knee, ankle, .32), shin - back, width * .04);
    Sculpture sculpture;
    Mass& trousers = sculpture.mass(finishOf(weave), width * .2);
    trousers.limb(at(hip), width * .5, at(knee, .08), width * .35, ground)
        .limb(at(knee, .08), width * .35, at(calf), width * .36, ground)
        .limb(at(calf), width * .36, at(ankle), width * .25, ground);
    const Point pit = polar(knee, shin - back, width * .34);
    const Print print = printed(p, filled(cloth));
    for (const double fan : {-.5, .4}) fold(trousers, print, pit, polar(pit, shin + back + fan, width * .62), width * .12);
    for (const double up : {.16, .3}) fold(trousers, print, polar(between(ankle, knee, up), shin + back, width * .2), polar(between(ankle, knee, up + .08), shin - back, width * .2), width * .1);
    trousers.pattern(print);
    sculpture.put(p);
}

void shoe(Figure& p, Point ankle, double way, double length, const Hue& leather) {
    Joint foot({ankle.x, ankle.y, 0});  // x runs to the toes, y to the ground
    foot.x = {std::cos(way), std::sin(way), 0};
    foot.y = Vec{-foot.x.y, foot.x.x, 0} * (std::cos(way) < 0 ? -1 : 1);
    const auto at = [&](double x, double y, double z = 0) { return Vec{x, y, z} * length; };
    Sculpture sculpture;
    constexpr Finish polished{.gloss = .4, .focus = 18, .fuzz = .15};
    sculpture.mass(polished, .1 * length).on(foot)
        .limb(at(-.12, -.04), .15 * length, at(-.14, .1), .17 * length, leather.body)
        .limb(at(-.1, .08), .16 * length, at(.4, .13), .13 * length, leather.body)
        .limb(at(.4, .13), .13 * length, at(.72, .16), .12 * length, leather.body);
    sculpture.mass(polished, 0).on(foot)
        .plate(scaled(blob({{-.33, .18}, {.86, .18}, {.84, .29}, {.2, .27}, {-.06, .32}, {-.32, .32}}), {}, length, length), 0, .4 * length, .05 * length, leather.deep);
    sculpture.put(p);
}

}  // namespace art
