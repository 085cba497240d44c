// Draws the background of a game: its scene, the reels in their frame, the meters that show jackpots, and the panel
// behind the bar.
#include <algorithm>
#include <cmath>
#include <optional>

#include "media/paint/Text.h"
#include "media/slots/ReelMaterials.h"
#include "media/slots/FreeBar.h"
#include "media/slots/Logo.h"
#include "media/slots/Machine.h"
#include "media/slots/Meters.h"

namespace art {

Area SlotGame::reels() const {
    const slots::ReelSpec& reel = spec.reel;
    return {reel.at.x, reel.at.y, (spec.grid.columns - 1) * reel.pitch.x + reel.cell.width,
            (spec.grid.rows - 1) * reel.pitch.y + reel.cell.height};
}

// The colour at its brightest, like light seen through coloured glass.
static Colour vivid(Colour colour) { return colour * (.92 / std::max({colour.r, colour.g, colour.b})); }

// A reel's material under a soft lamp, darkened towards all edges like a drum.
static void shadedDrum(cairo_t* c, const Area& a, const Drawing& matter, Colour own) {
    const Colour dark = mix(saturated(own, 1.5) * .16, 0x01020c, .4);
    const auto shade = [&](double strength) { return alpha(dark, strength); };
    const Drawing lamp = placed(painted(disc({0, 0}, 1), fading({0, 0}, 1, alpha(vivid(own), .3))), {a.x + a.w / 2, a.y + a.h * .42}, a.w * .62, a.h * .44);
    Layer drum(c, a);
    matter(drum);
    for (const Paint& side : {down(a.y, a.y + a.h, {{0, shade(.9)}, {.05, shade(.62)}, {.17, shade(.26)}, {.34, shade(0)}, {.66, shade(.04)},
                                                    {.86, shade(.4)}, {1, shade(.85)}}),
                              along({a.x, 0}, {a.x + a.w, 0}, {{0, shade(.8)}, {.06, shade(.42)}, {.2, shade(.1)}, {.34, shade(0)}, {.66, shade(0)},
                                                               {.8, shade(.1)}, {.94, shade(.42)}, {1, shade(.8)}})})
        filled(side)(drum);
    added(lamp)(drum);
    drum.put(c);
}

// The background of a reel, shaded like a drum that turns under a lamp above its middle. It stays darker than any
// symbol, and its motifs are faint.
void reelBackground(cairo_t* c, const Area& a, const SlotLook& look, Colour base) {
    if (const Drawing material = materialOnReel(look, a, base)) return shadedDrum(c, a, material, base);
    const Colour light = vivid(base), dark = mix(base * .1, 0x01020c, .5);
    std::vector<Drawing> motifs;
    for (double y = a.y + 6; y < a.y + a.h + 30; y += 48)
        motifs.push_back(painted(look.pattern({a.x + a.w * (motifs.size() % 2 ? .75 : .25), y}, 30), alpha(mix(base, white, .65), .05)));
    const Paint turned = down(a.y, a.y + a.h,
                              {{0, base * .2}, {.12, base * .6}, {.38, base * 1.05}, {.62, base * .85}, {.88, base * .5}, {1, base * .2}});
    const Paint sides = along({a.x, 0}, {a.x + a.w, 0},
                              {{0, alpha(dark, .8)}, {.1, alpha(dark, .4)}, {.3, alpha(dark, 0)}, {.7, alpha(dark, 0)}, {.9, alpha(dark, .4)},
                               {1, alpha(dark, .8)}});
    const Drawing lamp = placed(painted(disc({0, 0}, 1), fading({0, 0}, 1, alpha(light, .34))), {a.x + a.w / 2, a.y + a.h * .4}, a.w * .62, a.h * .46);
    painted(plate(a), turned, all({all(motifs), lamp, filled(sides)}))(c);
}

namespace {

// The post between two reels, with a collar where two rows meet.
void post(cairo_t* c, double x, const Area& reels, int rows, const Tones& metal) {
    constexpr double half = 2.6;
    Figure figure(c, {x - 12, reels.y - 8, 24, reels.h + 16});
    figure.contact.strength = .5;
    figure.add(matter::cast(metal), plate(x - half, reels.y - 6, 2 * half, reels.h + 12));
    for (int row = 1; row < rows; row++) {
        const Point at{x, reels.y + reels.h * row / rows};
        for (const double end : {-1., 1.}) figure.add(matter::cast(metal), oval(at + Point{0, 8.5 * end}, 3.8, 2.2));
        figure.add(matter::cast(metal), disc(at, 5.8));
    }
    shadow(c, figure.canvas, {0, .85}, {1, 1}, 4, 1.2);
    drawn(plate(x - half, reels.y - 6, 2 * half, reels.h + 12), {0x06020c, .8}, 1.6)(c);
    figure.canvas.put(c);
}

void reelWindow(cairo_t* c, const SlotGame& game) {
    const slots::ReelSpec& reel = game.spec.reel;
    const Area reels = game.reels();
    const double gap = reel.pitch.x - reel.cell.width;
    Layer window(c, reels);
    for (int column = 0; column < game.spec.grid.columns; column++)
        reelBackground(window, {reels.x + column * reel.pitch.x - gap / 2, reels.y, reel.pitch.x, reels.h}, game.look,
                       game.look.ground());
    for (int column = 1; column < game.spec.grid.columns; column++)
        post(window, reels.x + column * reel.pitch.x - gap / 2, reels, game.spec.grid.rows, *game.look.metal);
    // In games whose cells turn one by one, each cell has its own light.
    for (int cell = 0; game.spec.grid.cells && cell < game.spec.grid.columns * game.spec.grid.rows; cell++) {
        const Point middle{reels.x + cell % game.spec.grid.columns * reel.pitch.x + reel.cell.width / 2,
                           reels.y + cell / game.spec.grid.columns * reel.pitch.y + reel.cell.height / 2};
        const Colour dark = mix(game.look.ground() * .1, 0x01020c, .5);
        placed(painted(plate(-.5, -.5, 1, 1), around({0, -.06}, .72, {{0, alpha(vivid(game.look.ground()), .3)}, {.5, alpha(dark, .06)},
                                                                      {1, alpha(dark, .6)}})),
               middle, reel.pitch.x, reel.pitch.y)(window);
    }
    for (int row = 1; game.spec.grid.cells && row < game.spec.grid.rows; row++) {
        Figure bar(window);
        bar.add(matter::cast(*game.look.metal), plate(reels.x - 6, reels.y + row * reel.pitch.y - 1.6, reels.w + 12, 3.2));
        bar.canvas.put(window);
    }
    innerShadow(window, {0x02010a, .85}, {0, 5}, 6, 1.3);  // the frame's shadow on the reels
    window.put(c);
}

// ---------------------------------------------------------------- the background

// The panel behind the bar. It begins where the reels end, and covers the lower end of their frame.
void barGround(cairo_t* c, const SlotLook& look, double top) {
    const Hue glass = look.panelHue();
    Layer bar(c, {-20, top - 2, 1000, 662 - top});
    painted(plate(-20, top, 1000, 680 - top), down(top, 640, {{0, glass.body}, {1, glass.deep}}))(bar);
    shadow(c, bar, {0x01020a, .8}, {0, -3}, 5);
    bar.put(c);
    Figure rim(c, {-20, top - 10, 1000, 20});
    rim.add(matter::cast(*look.metal), plate(-20, top - 2, 1000, 4.4));
    rim.canvas.put(c);
}

// The place in which the game's name can be largest.
Area bestForName(const SlotLook& look, std::initializer_list<Area> places) {
    return std::ranges::max(places, {}, [&](const Area& place) { return logoSize(look, look.title, place); });
}

// The part of `place` that the meters leave free for the name: between them or beneath them, wherever the name can be
// larger.
Area clearOfMeters(const SlotGame& game, const Area& place) {
    const double middle = place.middle().x, foot = place.y + place.h;
    double between = std::max(place.y, headerHeight + 2), beneath = between, half = place.w / 2;
    std::vector<Area> plates;
    for (const slots::Meter& meter : game.spec.meters) plates.push_back(plateOf(game, meter).whole.grown(1));
    for (const Area& plate : plates) {
        beneath = std::max(beneath, plate.y + plate.h);
        if (std::abs(plate.middle().x - middle) < plate.w / 2) between = std::max(between, plate.y + plate.h);
    }
    for (const Area& plate : plates)
        if (plate.y + plate.h > between + 3) half = std::min(half, std::abs(plate.middle().x - middle) - plate.w / 2 - 3);
    return bestForName(game.look, {{middle - half, between, 2 * half, foot - between}, {place.x, beneath, place.w, foot - beneath}});
}

// The place for the name above the meters. In games whose meters hang down to the reels, this is the largest place.
Area aboveMeters(const SlotGame& game) {
    const double top = headerHeight + 2;
    const auto grand = std::ranges::find_if(game.spec.meters, [&](const slots::Meter& meter) { return aboveReels(game, meter); });
    if (grand == game.spec.meters.end()) {
        double foot = top + 30;
        for (const slots::Meter& meter : game.spec.meters) foot = std::min(foot, plateOf(game, meter).whole.y - 1);
        return {game.reels().middle().x - 190, top, 380, foot - top};
    }
    const Area its = plateOf(game, *grand).whole;
    const double middle = its.middle().x, foot = its.y - 1;
    double half = 280;
    for (const slots::Meter& meter : game.spec.meters)
        if (const Area other = plateOf(game, meter).whole; &meter != &*grand && other.y < foot)
            half = std::min(half, std::abs(other.middle().x - middle) - other.w / 2 - 4);
    return {middle - half, top, 2 * half, foot - top};
}

// The place for a name that is painted on the frame: between, beneath or above the meters, wherever it can be largest.
Area nameOnFrame(const SlotGame& game) {
    const Area reels = game.reels();
    // The name may reach down so far that won cells of the top row cover its contour, but not its letters.
    const double middle = reels.middle().x;
    double top = headerHeight + 3, foot = reels.y + 3.5;
    // If free games have no background of their own, their bar must cover the whole name on this one.
    const double barFoot = headerHeight + game.spec.free.bar.picture.height;
    if (!has(game.spec, slots::Role::freeBack) && barFoot > headerHeight) foot = std::min(foot, barFoot - 4);
    for (const slots::Element& element : game.spec.scene) {
        const double its = element.at.x + element.art.width / 2.;
        if (element.role != slots::Role::picture || element.at.y >= reels.y - 40 || std::abs(its - middle) >= 60) continue;
        top = std::max(top, element.at.y + element.art.height - 4);
    }
    // At the right there must be room for the board that names a won line.
    constexpr double winBoard = 642;
    double half = foot > game.spec.payLineY + 5 ? std::min(reels.w / 2 - 40, winBoard - middle) : reels.w / 2 - 40;
    // A counter of free games on the same background stands right above the name, which is then no wider than the
    // counter.
    if (const auto& [counter, at, number, plate] = game.spec.free.counter.games;
        !has(game.spec, slots::Role::freeBack) && std::abs(at.x + counter.width / 2. - middle) < 60)
        top = std::max(top, at.y + counter.height - 6), half = std::min(half, counter.width / 2.);
    return bestForName(game.look, {clearOfMeters(game, {middle - half, top, 2 * half, foot - top}), aboveMeters(game)});
}

// Where to draw the logo: the part of its picture that header, meters and reels leave in sight.
Area placeOfLogo(const SlotGame& game, const slots::Element& element) {
    const auto& [x, y] = element.at;
    const bool covered = game.spec.free.keepsLogo && game.spec.free.counter.retreatsTo.x != 0 && has(game.spec, slots::Role::grand);
    const double whole = element.art.width, wide = covered ? std::min(whole, ribbonWidth) : whole;
    const double foot = std::min(y + element.art.height, game.reels().y + 2);
    return clearOfMeters(game, {x + (whole - wide) / 2, y, wide, foot - y});
}

// Where to paint the name on the background, if it would be much larger there than in a picture of its own.
std::optional<Area> nameOnGround(const SlotGame& game) {
    constexpr double much = 1.1;
    const auto picture = std::ranges::find(game.spec.scene, slots::Role::logo, &slots::Element::role);
    if (picture == game.spec.scene.end() || std::ranges::none_of(game.spec.meters, [&](const slots::Meter& meter) { return aboveReels(game, meter); }))
        return {};
    const Area ground = nameOnFrame(game);
    const auto size = [&](const Area& place) { return logoSize(game.look, game.look.title, place); };
    return size(ground) > much * size(placeOfLogo(game, *picture)) ? std::optional(ground) : std::nullopt;
}

void title(cairo_t* c, const SlotGame& game, const slots::Element& element) {
    if (nameOnGround(game)) return;
    const Area room = placeOfLogo(game, element);
    logo(c, game.look, game.look.title, {room.x - element.at.x, room.y - element.at.y, room.w, room.h});
}

}  // namespace

// Whether the game shows its logo as a picture of its own: as an element of the scene or as another asset.
static bool showsLogo(const slots::SlotSpec& spec) {
    const auto isLogo = [](std::string_view key) { return key.find("_logo") != key.npos; };
    return has(spec, slots::Role::logo) || std::ranges::any_of(spec.scene, isLogo, [](const auto& element) { return element.art.key; }) ||
           std::ranges::any_of(spec.moreAssets, [&](const Asset& asset) { return asset.kind != Asset::sound && isLogo(asset.key); });
}

// Darkens the scene behind the boxes with the lines' numbers, if these are always in sight.
static void shadeBesideReels(cairo_t* c, const SlotGame& game, Colour dark) {
    const slots::LineSpec& lines = game.spec.lines;
    if (lines.frames.played == slots::LineBoxFrames::hidden) return;
    Figure shade(c, {0, 0, 960, 640});
    for (std::size_t side = 0; side < lines.boxes.size(); side++) {
        const double top = lines.boxTop(side, 0), foot = lines.boxTop(side, std::ssize(lines.boxes[side]) - 1) + lines.boxSize.height;
        shade.smudge(plate(lines.boxX[side] - 8, top - 8, lines.boxSize.width + 16, foot - top + 16, 14), alpha(dark, .34), 9);
    }
    shade.canvas.put(c);
}

// Corrects the lightness and the colours of a scene, so that it looks neither dim nor pale beside the reels.
static void correctColours(Layer& scene) {
    struct Pixel {
        double red, green, blue, cover;
        double lightness() const { return .3 * red + .59 * green + .11 * blue; }
    };
    const auto pixelOf = [](std::uint32_t stored) {
        const double cover = stored >> 24;  // stored colours are multiplied by their opacity
        return Pixel{(stored >> 16 & 255) / cover, (stored >> 8 & 255) / cover, (stored & 255) / cover, cover};
    };
    constexpr double wanted = .38, beside = .36;
    const int middle = scene.columns() / 2;
    double light = 0, count = 1;
    for (int y = 0; y < scene.rows(); y += 9)
        for (int x = 0; x < scene.columns(); x += 9)
            if (const std::uint32_t stored = scene.row(y)[x]; stored >> 24 && std::abs(x - middle) > scene.columns() * beside)
                light += pixelOf(stored).lightness(), count++;
    const double power = std::clamp(std::log(wanted) / std::log(std::clamp(light / count, .02, .9)), .64, 1.35),
                 colourful = std::min(1.12, power + .16);  // a scene that is brightened gets more colourful by itself
    for (int y = 0; y < scene.rows(); y++)
        for (std::uint32_t* at = scene.row(y); at != scene.row(y) + scene.columns(); at++) {
            if (!(*at >> 24)) continue;
            const Pixel pixel = pixelOf(*at);
            const double now = std::max(.004, pixel.lightness()), then = std::pow(now, power);
            const auto stored = [&](double part) { return std::uint32_t(std::clamp(lerp(then, part * then / now, colourful), 0., 1.) * pixel.cover); };
            *at = (*at & 0xff000000) | stored(pixel.red) << 16 | stored(pixel.green) << 8 | stored(pixel.blue);
        }
    scene.changed();
}

// Whether the bar of free games covers this meter. The background then leaves out the meter, which would show when the
// bar moves up.
static bool underFreeBar(const SlotGame& game, const slots::Meter& meter) {
    const double top = meter.plate.key.empty() ? meter.at.y : std::min(meter.at.y, meter.plateAt.y);
    return top < headerHeight + game.spec.free.bar.picture.height;
}

enum class Above { meters, metersAndName, freeBar };  // what the player sees above the reels

static void cabinet(cairo_t* c, const SlotGame& game, const Drawing& scene, Above above) {
    const SlotLook& look = game.look;
    const Area reels = game.reels();
    const Colour dark = look.panelHue().deep;
    Layer world(c, {0, 0, sceneWidth, sceneHeight});
    scene(world);
    correctColours(world);
    world.put(c);
    filled(down(0, sceneHeight, {{0, alpha(dark, 0)}, {.6, alpha(dark, 0)}, {1, alpha(dark, .25)}}))(c);
    cairo_translate(c, 0, -headerHeight);
    shadeBesideReels(c, game, dark);
    reelWindow(c, game);
    FrameLook frame = look.frame;
    // The bar of free games would cut off the ornaments in the frame's corners.
    if (above == Above::freeBar && headerHeight + game.spec.free.bar.picture.height > reels.y - frameBand - 10) frame.corner = [](auto&&...) {};
    reelFrame(c, {reels.x, reels.y, reels.w, reels.h + 80}, frame, look.light);
    // A game with a bar of free games has no crest, since the bar would cover half of it.
    if (!showsLogo(game.spec) && above != Above::metersAndName && game.spec.free.bar.picture.key.empty())
        placed([&](cairo_t* c) { reelCrest(c, {0, 0}, look.frame, look.light); }, {reels.middle().x, reels.y - 12}, .62)(c);
    barGround(c, look, reels.y + reels.h + 3);
    for (const slots::Meter& meter : game.spec.meters) {
        if (above == Above::freeBar && underFreeBar(game, meter)) continue;
        const MeterPlate its = plateOf(game, meter);
        Area lit = its.whole;
        // A meter's plate that is a picture of its own moves up when the board that names a won line appears. The light
        // behind the plate is part of the background and stays, so it must end above that board.
        if (const double free = game.spec.payLineY - 14 - lit.y; !meter.plate.key.empty() && free > lit.h / 2) lit.h = std::min(lit.h, free);
        meterGlow(c, lit, meter.role);
        if (meter.plate.key.empty()) meterPlate(c, its, meter.role, look);
    }
    if (above == Above::metersAndName) logo(c, look, look.title, showsLogo(game.spec) ? *nameOnGround(game) : nameOnFrame(game));
}

void cabinet(cairo_t* c, const SlotGame& game, const Drawing& scene) { cabinet(c, game, scene, Above::meters); }

void bonusBackground(cairo_t* c, const SlotLook& look) { look.bonusScene ? look.bonusScene(c) : look.scene(c, true); }

void addCabinet(Gallery& gallery, const SlotGame& game) {
    for (const slots::Element& element : game.spec.scene) {
        if (element.role == slots::Role::back || element.role == slots::Role::freeBack)
            gallery.add(element.art.key, [game, freeGames = element.role == slots::Role::freeBack](cairo_t* c, const Wanted&) {
                // The background of free games leaves out the name, because their bar would cover half of it.
                const bool named = !showsLogo(game.spec) || nameOnGround(game);
                cabinet(c, game, [&](cairo_t* c) { game.look.scene(c, freeGames); },
                        freeGames ? Above::freeBar : named ? Above::metersAndName : Above::meters);
            });
        if (element.role == slots::Role::logo)
            gallery.add(element.art.key, [game, &element](cairo_t* c, const Wanted&) { title(c, game, element); });
    }
    for (const slots::Meter& meter : game.spec.meters)
        gallery.add(meter.plate.key, [game, &meter](cairo_t* c, const Wanted&) {
            cairo_translate(c, -meter.plateAt.x, -meter.plateAt.y);
            meterPlate(c, plateOf(game, meter), meter.role, game.look);
        });
    for (bool freeGames : {false, true}) {
        const Art& art = freeGames ? game.spec.reel.freeBack : game.spec.reel.back;
        gallery.add(art.key, [game, freeGames](cairo_t* c, const Wanted& wanted) {
            const Colour base = game.look.ground();
            const Area whole{0, 0, wanted.size.w, wanted.size.h};
            // This picture lies over the frame's corners, so its own corners are as round as the inside of the frame.
            clipped(plate(whole, 8), [&](cairo_t* c) {
                reelBackground(c, whole, game.look, freeGames ? mix(base, game.look.accent, .4) * .9 : base);
            })(c);
        });
    }
}

}  // namespace art
