/*
 * Draws a sculpture by following a look from the front through each pixel until it meets a
 * surface, then lighting that place. The constructor measures the masses and brings the lights
 * into the figure's space; picture() then sorts the solids into tiles, so that a look measures
 * only those near it. After that come whole passes over the pixels, first what is met and then its
 * shade and colour, each needing the one before to be finished. The last pass looks again where
 * neighbours differ and writes the pixels.
 */
#include "media/sculpt/Tracer.h"

#include <tuple>

#include "media/paint/Noise.h"

namespace art {

namespace {

constexpr int tileSize = 16;  // pixels

// Hills in space, between 0 and 1.
float hills(Vec3 p) {
    // Filled once, at the first call, and only read afterwards.
    static const std::vector<float> chances = [] {
        Dice dice(11);
        std::vector<float> all(32 * 32 * 32);
        for (float& chance : all) chance = float(dice.between(0, 1));
        return all;
    }();
    // A cast alone rounds towards 0, which would double the cell around it. With the shift, -.3
    // becomes 1023.7, then 1023, then -1. It holds for values above -1024.
    const auto floored = [](float v) { return int(v + 1024) - 1024; };
    const int x = floored(p.x), y = floored(p.y), z = floored(p.z);
    // The slope is 0 at both ends of a cell, so no creases show where cells meet.
    const auto eased = [](float t) { return t * t * (3 - 2 * t); };
    const float right = eased(p.x - float(x)), down = eased(p.y - float(y)), near = eased(p.z - float(z));
    // The mask repeats the table every 32 cells and also works below 0: -1 reads entry 31.
    const auto at = [&](int i, int j, int k) { return chances[std::size_t(((x + i) & 31) + 32 * (((y + j) & 31) + 32 * ((z + k) & 31)))]; };
    const auto row = [&](int j, int k) { return at(0, j, k) + (at(1, j, k) - at(0, j, k)) * right; };
    const auto plane = [&](int k) { return row(0, k) + (row(1, k) - row(0, k)) * down; };
    return plane(0) + (plane(1) - plane(0)) * near;
}

// From light to what a screen shows: bright things fade towards white softly, as on film, but keep most of their hue.
Vec3 exposed(Vec3 light) {
    const auto film = [](float value) {
        // Light of 1 comes out near .75, which leaves room for brighter places before they are all
        // white.
        const float x = value * .78f;
        return std::clamp(x * (2.51f * x + .03f) / (x * (2.43f * x + .59f) + .14f), 0.f, 1.f);
    };
    // The floor keeps black from dividing by 0.
    const float peak = std::max({light.x, light.y, light.z, .001f});
    // Bending each channel by itself bleaches bright colours; scaling all by the peak keeps their
    // hue. The result is 3 parts of the second to 2 of the first.
    return mixed({film(light.x), film(light.y), film(light.z)}, light * (film(peak) / peak), .6f);
}

std::uint32_t byteOf(float value) {
    // One entry more than 4096, so that a value of exactly 1 has its own. Half light finds entry
    // 2048 and gives 186.
    static const std::vector<std::uint8_t> bytes = [] {
        std::vector<std::uint8_t> all(4097);
        for (std::size_t i = 0; i < all.size(); i++) all[i] = std::uint8_t(std::lround(255 * std::pow(double(i) / 4096, 1 / 2.2)));
        return all;
    }();
    return bytes[std::size_t(std::clamp(value, 0.f, 1.f) * 4096 + .5f)];
}

// Makes one hill as wide as the finish's width and as long, along y, as its length.
Vec3 pressed(Vec3 p, const Finish& finish) { return {p.x / float(finish.width), p.y / float(finish.length), p.z / float(finish.width)}; }

}  // namespace

// ---------------------------------------------------------------- before the first look

// The part of `under` in which anything can be seen.
Area Tracer::seen(cairo_t* under) {
    // Besides its answer this fills low, high and balls, which the rest relies on. balls gets one
    // entry for each mass, in the same order, even for a mass without solids, because tileAt uses
    // one index for both.
    low = {1e9f, 1e9f, 1e9f}, high = {-1e9f, -1e9f, -1e9f};
    for (const Mass& mass : sculpture.masses) {
        Vec3 from{1e9f, 1e9f, 1e9f}, to{-1e9f, -1e9f, -1e9f};
        for (const Solid& solid : mass.solids) {
            // Hollows only take away, so they never widen the bounds.
            if (solid.hollow) continue;
            // Relief lifts the surface outwards, by less than its full height.
            const float reach = solid.reach + float(mass.finish.relief);
            from = {std::min(from.x, solid.centre.x - reach), std::min(from.y, solid.centre.y - reach), std::min(from.z, solid.centre.z - reach)};
            to = {std::max(to.x, solid.centre.x + reach), std::max(to.y, solid.centre.y + reach), std::max(to.z, solid.centre.z + reach)};
        }
        const Vec3 middle = (from + to) * .5f;
        float reach = 0;
        // Where two surfaces at equal distance melt together they swell by flow * flow / (4 *
        // flow), a quarter of the flow, so the ball allows for that.
        for (const Solid& solid : mass.solids)
            if (!solid.hollow) reach = std::max(reach, length(solid.centre - middle) + solid.reach + solid.flow * .25f);
        balls.push_back({middle, reach});
        low = {std::min(low.x, from.x), std::min(low.y, from.y), std::min(low.z, from.z)};
        high = {std::max(high.x, to.x), std::max(high.y, to.y), std::max(high.z, to.z)};
    }
    const Area all = extentOf(under);
    const double left = std::max(all.x, double(low.x) - 2), top = std::max(all.y, double(low.y) - 2);
    // At least one unit each way, even if the figure lies wholly off the sheet.
    return {left, top, std::max(1., std::min(all.x + all.w, double(high.x) + 2) - left), std::max(1., std::min(all.y + all.h, double(high.y) + 2) - top)};
}

// seen() runs while `sheet` is made, and `size` reads the low and high it leaves. The members it
// fills must therefore be ready before `sheet`, and `size` must come after.
Tracer::Tracer(const Sculpture& sculpture, cairo_t* under)
    : sculpture(sculpture), sheet(under, seen(under)), columns(sheet.columns()), rows(sheet.rows()),
      size(std::max(1.f, length(high - low) * .5f)), pixel(float(1 / sheet.scale())) {
    // The lamp hangs in the room, however the figure is turned.
    cairo_matrix_t screen;
    cairo_get_matrix(under, &screen);
    cairo_matrix_invert(&screen);
    // Lights are given as directions on the screen. The inverse matrix takes them into the
    // figure's units, and the scale makes up for the pixels so that x and y keep their proportion
    // to z, which the matrix doesn't touch.
    const auto onScreen = [&](double x, double y, double z) {
        cairo_matrix_transform_distance(&screen, &x, &y);
        return unit(Vec3(float(x * sheet.scale()), float(y * sheet.scale()), float(z)));
    };
    const Lamp3& lamp = sculpture.lamp;
    key = onScreen(lamp.key.x, lamp.key.y, lamp.key.z);
    // Midway between the lamp and the viewer; a surface facing this way mirrors the lamp to the
    // viewer.
    half = unit(key + Vec3{0, 0, 1});
    back = onScreen(.8, -.25, -.55);
    backLeft = onScreen(-.8, -.1, -.6);
    keyColour = linear(lamp.keyColour) * float(2.5 * lamp.strength);
    sky = linear(lamp.sky) * float(lamp.strength);
    ground = linear(lamp.ground) * float(lamp.strength);
    rim = linear(lamp.rim) * float(2.4 * lamp.rimStrength);
    glow = linear(lamp.keyColour) * float(1.1 * lamp.rimStrength);
}

// Picks solids by purpose: `close` can be met by a look, `creases` can darken a place nearby,
// `before` can stand between it and the lamp. The lists for ghosts leave out the ghosts
// themselves, so that these receive only the shade of other masses.
Tracer::Tile Tracer::tileAt(Point middle, float around) const {
    Tile tile;
    // Must exceed the longest reach of occlusion, 16 * 1.5 / 130 = .185 of size, or creases would
    // break off at tile borders.
    const float margin = size * .2f, x = float(middle.x), y = float(middle.y);
    // Seen from the lamp, whatever lies in this tile lies along a line, as long as the sculpture is deep.
    const auto fromLamp = [&](Vec3 place) { return place - key * dot(place, key); };
    const Vec3 start = fromLamp({x, y, low.z}), line = fromLamp({x, y, high.z}) - start;
    const auto shades = [&](Vec3 centre, float reach) {
        const Vec3 to = fromLamp(centre) - start;
        // The nearest point of the line, held between its ends. If the lamp shines straight along
        // z the line shrinks to a point, and the floor avoids a division by 0.
        const Vec3 off = to - line * std::clamp(dot(to, line) / std::max(dot(line, line), 1e-6f), 0.f, 1.f);
        const float far = reach + around + size * .06f;
        return dot(off, off) < far * far;
    };
    for (std::size_t i = 0; i < balls.size(); i++) {
        const Mass& mass = sculpture.masses[i];
        const float hairs = float(mass.finish.relief);
        // Depth is left out, as looks run along z.
        const auto gap = [&](Vec3 centre, float reach) { return std::hypot(centre.x - x, centre.y - y) - reach - around - hairs; };
        const bool beside = gap(balls[i].centre, balls[i].reach) > margin;
        if (beside && !shades(balls[i].centre, balls[i].reach)) continue;
        Part close{int(i), &mass, {}}, wide = close, before = close;
        // The order of the solids has to stay, since a hollow cuts only what comes before it.
        for (const Solid& solid : mass.solids) {
            if (shades(solid.centre, solid.reach + solid.flow * .3f)) before.solids.add(solid);
            const float off = gap(solid.centre, solid.reach + solid.flow);
            if (off > margin) continue;
            wide.solids.add(solid);
            if (off > 0) continue;
            close.solids.add(solid);
            if (solid.hollow) continue;
            // A look may give up behind the farthest back of what it can meet.
            tile.back = std::min(tile.back, solid.centre.z - solid.reach);
        }
        if (!close.solids.empty()) tile.close.push_back(std::move(close));
        // The ghost lists take copies and must come first, because the lines after them move the
        // parts away.
        if (!mass.ghost && !wide.solids.empty()) tile.ghostCreases.push_back(wide);
        if (!mass.ghost && !before.solids.empty()) tile.ghostBefore.push_back(before);
        if (!wide.solids.empty()) tile.creases.push_back(std::move(wide));
        if (!before.solids.empty()) tile.before.push_back(std::move(before));
    }
    return tile;
}

// ---------------------------------------------------------------- distances

float Tracer::distance(const Parts& parts, Vec3 place, const Part** nearest) const {
    // Masses don't melt into each other: the nearest simply wins. With nothing to measure the
    // answer stays 1e9 and `nearest` is left as it was.
    float least = 1e9f;
    for (const Part& part : parts) {
        const Ball& ball = balls[std::size_t(part.index)];
        // A mass whose whole ball is farther than the best so far can't win, so its solids are
        // spared.
        if (length(place - ball.centre) - ball.reach > least) continue;
        const float here = part.solids.distance(place);
        if (here < least) {
            least = here;
            if (nearest) *nearest = &part;
        }
    }
    return least;
}

Vec3 Tracer::normal(const Group& solids, Vec3 place) const {
    // Four looks at the corners of a tetrahedron give the slope. The corners add up to 0, so the
    // distance common to all cancels and only its change remains.
    const float e = pixel * .6f;
    const Vec3 corners[] = {{1, -1, -1}, {-1, -1, 1}, {-1, 1, -1}, {1, 1, 1}};
    Vec3 sum;
    for (const Vec3& corner : corners) sum = sum + corner * solids.distance(place + corner * e);
    return unit(sum);
}

Tracer::Surface Tracer::surfaceAt(const Part& part, Vec3 place) const {
    Surface result;
    float least = 1e9f, cut = 0;  // how much of what is seen there was cut out
    Vec3 inside;
    // Goes through the same melting as the distance, so colours blend where the shapes do.
    part.solids.distance(place, [&](const Solid& solid, float here, float whole) {
        if (solid.hollow) {
            const float share = std::clamp((here - whole) / .4f + .5f, 0.f, 1.f);
            // The first cut brings its colour whole; later ones blend in by how much deeper they
            // go.
            inside = cut > 0 ? mixed(inside, solid.colour, share) : solid.colour;
            cut += (1 - cut) * share;
            return;
        }
        if (here < least) least = here, result.nearest = &solid;
        // Nothing came before, so there is no colour to mix with yet.
        if (whole > 1e8f) {
            result.colour = solid.colour;
            return;
        }
        // Equal distances give half of each. With a flow of 10 the width is 6, and a solid nearer
        // than the rest by 6 takes the place entirely.
        const float width = std::max(solid.flow * .6f, .01f), share = std::clamp(.5f + .5f * (whole - here) / width, 0.f, 1.f);
        result.colour = mixed(result.colour, solid.colour, share * share * (3 - 2 * share));
        // A solid added after a hollow covers the cut again.
        cut *= 1 - share;
    });
    if (result.nearest) result.grain = result.nearest->grain(place);
    // Dyes lie over each other in their order: a rule gets the colour that those before it left,
    // in screen values.
    for (const Dye& dye : part.mass->dyes) {
        if (dye.rule) {
            const auto screen = [](float v) { return std::pow(double(v), 1 / 2.2); };
            const Vec at = dye.joint.in({place.x, place.y, place.z});
            result.colour = linear(dye.rule(at, {screen(result.colour.x), screen(result.colour.y), screen(result.colour.z)}));
            continue;
        }
        const Vec3 p = dye.axes.in(place);
        const float from = length(Vec3{p.x / dye.radii.x, p.y / dye.radii.y, p.z / dye.radii.z});
        // With a softness of .2 the dye is full at .9 of its radii, half at 1 and gone at 1.1.
        const float share = std::clamp((1 - from) / dye.softness + .5f, 0.f, 1.f);
        if (share > 0) result.colour = mixed(result.colour, dye.colour, share * share * (3 - 2 * share) * dye.strength);
    }
    // Comes after the dyes, so they colour the skin but not what was cut out beneath it.
    result.colour = mixed(result.colour, inside, cut);
    return result;
}

// ---------------------------------------------------------------- light

// How much of the lamp is seen from there: soft where what hides it is far.
float Tracer::shadow(const Parts& parts, Vec3 place) const {
    float seen = 1;
    const float unitStep = size / 130;
    // Starts a little way off, or the surface would shade itself.
    for (float far = 2 * unitStep; far < size * 1.6f && seen > .01f;) {
        const float gap = distance(parts, place + key * far);
        if (gap > 1e8f) break;
        // The gap is weighed against a cone that widens with distance. A gap of that width leaves
        // the lamp whole, 0 leaves half, and as much inside leaves nothing.
        seen = std::min(seen, .5f + .5f * gap / (far * .16f + .8f * unitStep));
        // The least step keeps the march from stalling along a near surface; the greatest keeps it
        // from passing thin things.
        far += std::clamp(gap, 2.5f * unitStep + far * .12f, 24 * unitStep);
    }
    seen = std::max(seen, 0.f);
    return seen * seen * (3 - 2 * seen);
}

// How open a place is; creases are dark.
float Tracer::occlusion(const Parts& parts, Vec3 place, Vec3 way) const {
    float closed = 0, weight = 1;
    for (int i = 1; i <= 4; i++) {
        const float far = float(i * i) * 1.5f * size / 130;
        // Over open, flat ground the distance equals `far` and nothing is added. Looks go out 1,
        // 4, 9 and 16 times as far, and each counts three quarters of the one before.
        closed += (far - std::min(distance(parts, place + way * far), far)) / far * weight;
        weight *= .75f;
    }
    const float open = std::clamp(1 - closed * .45f, 0.f, 1.f);
    return open * open * .6f + open * .4f;
}

Vec3 Tracer::shaded(const Finish& finish, const Surface& surface, Vec3 n, const Shade& shade) const {
    const Vec3 c = surface.colour;
    const float sun = shade.sun, open = shade.open;
    // Flesh lets light creep past the edge of the lit side: with flesh 1, wrap is .35, so light
    // ends at a facing of -.35 instead of 0, while full facing still gives 1.
    const float facing = dot(n, key), wrap = float(finish.flesh) * .35f, direct = std::max(0.f, (facing + wrap) / (1 + wrap)) * sun;
    // y points down, so a normal looking up has y = -1 and gets `up` = 1.
    const float grazing = 1 - std::clamp(n.z, 0.f, 1.f), edge = grazing * std::sqrt(grazing), up = .5f - .5f * n.y;
    const float shine = std::pow(std::max(0.f, dot(n, half)), float(finish.focus)) * float(finish.gloss) * (.2f + .8f * sun);
    const Vec3 pale = c * .8f + Vec3{.1f, .1f, .1f};
    // Metal returns here; flesh, fuzz and glow have no effect on it.
    if (finish.metal) {
        // A room is mirrored in it: bright above, a window, dark below.
        const float height = n.y * 2 * n.z, above = std::clamp(.5f - .5f * height, 0.f, 1.f);
        // `height` is the y of the mirrored look, below 0 upwards. The window is brightest at -.25
        // and gone about .45 to either side.
        const float window = std::pow(std::clamp(1 - std::abs(height + .25f) * 2.2f, 0.f, 1.f), 2.f);
        return c * (.35f * open + 1.9f * above * above * (.4f + .6f * sun) + 1.6f * window * open) + c * keyColour * (shine * 1.5f) +
               pale * rim * (std::max(0.f, dot(n, back)) * edge * .8f);
    }
    Vec3 light = keyColour * direct + mixed(ground, sky, up) * (open * 1.15f);
    // A reddish band where the light falls off, strongest at a direct light of .25, gone at 0 and
    // at .5.
    const float terminator = std::clamp(1 - std::abs(direct - .25f) * 4, 0.f, 1.f) * float(finish.flesh);
    light = light + Vec3{.35f, .07f, .03f} * terminator;
    const float fromBehind = std::max(0.f, dot(n, back)) * edge * 1.1f, fromLeft = std::max(0.f, dot(n, backLeft)) * edge * .5f;
    // Glow takes no heed of shadow or creases.
    light = light + Vec3{1, 1, 1} * float(finish.glow);
    // Light from behind is tinted with the paler colour, so dark things get a visible rim too.
    Vec3 result = c * light + pale * (rim * fromBehind + glow * fromLeft) * (.4f + .6f * open);
    result = result + pale * (edge * edge * float(finish.fuzz) * (.4f + .6f * up) * open * 1.2f) + keyColour * (shine * .5f);
    if (finish.gloss > .5f) {  // the sky is mirrored in what is wet or lacquered
        const float window = std::clamp((-n.y * 2 * n.z - .35f) * 3, 0.f, 1.f);
        result = result + Vec3{.5f, .6f, .8f} * (window * (edge * .8f + .05f) * float(finish.gloss));
    }
    return result;
}

Tracer::Shade Tracer::shadeAt(const Tile& tile, const Sight& sight) const {
    const bool ghost = sight.part->mass->ghost;
    // Lifted off the surface, so that the way to the lamp doesn't begin inside it.
    const Vec3 above = sight.place + sight.normal * (size * .006f);
    // Places turned well away from the lamp are dark without a march. The limit is below 0 because
    // flesh still takes light a little past the edge.
    return {dot(sight.normal, key) > -.3f ? shadow(ghost ? tile.ghostBefore : tile.before, above) : 0,
            occlusion(ghost ? tile.ghostCreases : tile.creases, sight.place, sight.normal)};
}

// ---------------------------------------------------------------- the picture

bool Tracer::Sight::continues(const Sight& other, float within) const {
    // Normals may differ by about 37 degrees, whose cosine is .8.
    return part && other.part && part->mass == other.part->mass && std::abs(place.z - other.place.z) < within && dot(normal, other.normal) > .8f;
}

Tracer::Sight Tracer::look(const Tile& tile, Point at) const {
    Vec3 place{float(at.x), float(at.y), -1e9f};
    // Begins at the foremost ball around a solid, which saves the steps through empty space.
    for (const Part& near : tile.close) place.z = std::max(place.z, near.solids.front(place.x, place.y, float(near.mass->finish.relief)));
    const Part* part = nullptr;
    for (int step = 0; step < 120 && place.z > tile.back; step++) {
        float gap = distance(tile.close, place, &part);
        // Must come before `part` is used: it is still null if nothing was measured.
        if (gap > 1e8f) return {};
        const Finish& finish = part->mass->finish;
        // Hills are never higher than the relief, so farther out they needn't be reckoned. They
        // make the gap smaller, which moves the surface towards the viewer.
        if (finish.relief > 0 && gap < finish.relief) gap -= float(finish.relief) * .8f * hills(pressed(place - balls.front().centre, finish));
        if (gap < pixel * .25f) {
            // Distances to what is hollow or flat are guesses: whoever stepped too far steps back.
            for (int back = 0; back < 6 && gap < -pixel * .25f; back++) {
                place.z -= gap;
                gap = distance(tile.close, place, &part);
            }
            return {part, place, normal(part->solids, place)};
        }
        // Stops a little short, as some distances are only near the truth; the least step keeps
        // the look moving.
        place.z -= std::max(gap * .92f, pixel * .2f);
    }
    return {};
}

// Tiles lie row by row, the last one perhaps cut off: 200 columns make 13 in a row, so pixel (40,
// 20) is in tile 1 * 13 + 2 = 15.
const Tracer::Tile& Tracer::tileOf(int x, int y) const { return tiles[std::size_t(y / tileSize * ((columns + tileSize - 1) / tileSize) + x / tileSize)]; }

// Shades are soft, so they are looked up at every third pixel, and between those only where the surface breaks off.
Tracer::Shade Tracer::shadeOf(int x, int y) {
    constexpr int apart = 3;
    // A sun below 0 marks a shade not yet reckoned. The pixel must have met something, since
    // shadeAt uses its part.
    Shade& shade = shades[index(x, y)];
    if (shade.sun >= 0) return shade;
    const Sight& sight = sights[index(x, y)];
    if (x % apart == 0 && y % apart == 0) return shade = shadeAt(tileOf(x, y), sight);
    const int left = x / apart * apart, top = y / apart * apart;
    // Pixel (4, 5) lies between columns 3 and 6 and rows 3 and 6; its corners count 2/9, 1/9, 4/9
    // and 2/9.
    const float right = float(x - left) / apart, down = float(y - top) / apart;
    Shade sum{0, 0}, least{1, 1}, most{0, 0};
    for (const auto& [column, row, share] : {std::tuple{left, top, (1 - right) * (1 - down)}, {left + apart, top, right * (1 - down)},
                                             {left, top + apart, (1 - right) * down}, {left + apart, top + apart, right * down}}) {
        // A pixel on a grid line doesn't need the corners beyond, which may lie outside or on
        // another surface.
        if (share == 0) continue;
        if (column >= columns || row >= rows || !sight.continues(sights[index(column, row)], 8 * pixel)) return shade = shadeAt(tileOf(x, y), sight);
        // Goes only one level deep, as the corners are themselves grid pixels.
        const Shade there = shadeOf(column, row);
        sum.sun += there.sun * share, sum.open += there.open * share;
        least = {std::min(least.sun, there.sun), std::min(least.open, there.open)};
        most = {std::max(most.sun, there.sun), std::max(most.open, there.open)};
    }
    // Corners that disagree mean a shadow's edge runs between them, and blending would smear it.
    const bool edge = most.sun - least.sun > .4f || most.open - least.open > .3f;
    return shade = edge ? shadeAt(tileOf(x, y), sight) : sum;
}

Tracer::Sample Tracer::sample(const Sight& sight, const Shade& shade) const {
    if (!sight.part) return {};
    const Finish& finish = sight.part->mass->finish;
    // A ghost shows only the shade that falls on it: lit and open it covers nothing, while in full
    // shadow but open it covers .75 * .6 = .45.
    if (sight.part->mass->ghost) {
        // Its side away from the lamp counts as lit, or its own form would darken the picture.
        const float sun = dot(sight.normal, key) > 0 ? shade.sun : 1;
        return {{.15f, .028f, .014f}, .75f * (1 - (.4f + .6f * sun) * shade.open)};
    }
    Surface surface = surfaceAt(*sight.part, sight.place);
    Vec3 rough = sight.normal;
    if (finish.relief > 0 && surface.nearest) {
        const Vec3 grain = pressed(surface.grain, finish);
        const float here = hills(grain), e = .4f, high = float(finish.relief / finish.width) / e;
        const Axes& axes = surface.nearest->axes;
        // The normal leans away from rising hills. The slope along the hairs is reduced by width /
        // length, since hills are stretched that way.
        rough = unit(rough - (axes.x * (hills(grain + Vec3{e, 0, 0}) - here) + axes.z * (hills(grain + Vec3{0, 0, e}) - here) +
                              axes.y * ((hills(grain + Vec3{0, e, 0}) - here) * float(finish.width / finish.length))) * (high * .7f));
        // Hollows of the relief get .82 of the colour, tops 1.18.
        surface.colour = surface.colour * (.82f + .36f * here);
    }
    return {exposed(shaded(finish, surface, rough, shade)), 1};
}

// A look beside a pixel's middle; shades are borrowed from a neighbour on the same surface.
Tracer::Sample Tracer::closer(int x, int y, Point at) {
    const Tile& tile = tileOf(x, y);
    if (tile.close.empty()) return {};
    const Sight sight = look(tile, sheet.unitsAt(x + at.x, y + at.y));
    if (!sight.part) return {};
    // The pixel itself is tried first, then the neighbours on the side to which the look was
    // moved.
    for (const auto& [column, row] : {std::pair{x, y}, {x + (at.x > .5 ? 1 : -1), y}, {x, y + (at.y > .5 ? 1 : -1)}})
        if (column >= 0 && row >= 0 && column < columns && row < rows && sight.continues(sights[index(column, row)], 6 * pixel)) return sample(sight, shadeOf(column, row));
    return sample(sight, shadeAt(tile, sight));
}

// Can be asked for once, as the sheet is moved out.
Layer Tracer::picture() {
    if (sculpture.masses.empty()) return std::move(sheet);
    sights.resize(index(0, rows));
    shades.resize(sights.size());
    std::vector<Sample> samples(sights.size());
    // Row by row, the order tileOf counts in. Sights will point at parts in these tiles, so the
    // tiles must stay as they are from here on.
    for (int top = 0; top < rows; top += tileSize)
        for (int left = 0; left < columns; left += tileSize)
            tiles.push_back(tileAt(sheet.unitsAt(left + tileSize / 2., top + tileSize / 2.), tileSize * pixel * .75f));
    const auto everywhere = [&](const auto& act) {
        for (int y = 0; y < rows; y++)
            for (int x = 0; x < columns; x++) act(x, y);
    };
    // All sights must be there before any shade, because shadeOf also reads pixels to the right
    // and below.
    everywhere([&](int x, int y) {
        if (!tileOf(x, y).close.empty()) sights[index(x, y)] = look(tileOf(x, y), sheet.unitsAt(x + .5, y + .5));
    });
    everywhere([&](int x, int y) {
        if (sights[index(x, y)].part) samples[index(x, y)] = sample(sights[index(x, y)], shadeOf(x, y));
    });
    const auto differs = [&](int x, int y, int column, int row) {
        if (column < 0 || row < 0 || column >= columns || row >= rows) return false;
        const Sight &a = sights[index(x, y)], &b = sights[index(column, row)];
        if (!a.part && !b.part) return false;
        if (!a.part || !b.part || a.part->mass != b.part->mass || std::abs(a.place.z - b.place.z) > 4 * pixel) return true;
        // Compares the finished colours, so edges of shadows and dyes within one mass are smoothed
        // as well.
        const Vec3 off = samples[index(x, y)].colour - samples[index(column, row)].colour;
        return dot(off, off) > .3f;
    };
    everywhere([&](int x, int y) {
        Vec3 sum;
        float covered = 0, looks = 0;
        const auto count = [&](const Sample& seen) {
            looks++;
            sum = sum + seen.colour * seen.covered;
            covered += seen.covered;
        };
        count(samples[index(x, y)]);
        if (differs(x, y, x - 1, y) || differs(x, y, x + 1, y) || differs(x, y, x, y - 1) || differs(x, y, x, y + 1))
            for (const Point at : {Point{.12, .37}, {.63, .12}, {.88, .63}, {.37, .88}}) count(closer(x, y, at));
        if (covered <= 0) return;
        const std::uint32_t opaque = std::uint32_t(255 * covered / looks + .5f);
        // Weighted by cover, so looks that met nothing don't darken the edge. If 3 of 5 looks meet
        // something solid, cover is 153 and the colour is the mean of those three.
        const Vec3 colour = sum * (1 / covered);
        // Cairo keeps colours multiplied by their cover.
        const auto channel = [&](float value) { return byteOf(value) * opaque / 255; };
        sheet.row(y)[x] = opaque << 24 | channel(colour.x) << 16 | channel(colour.y) << 8 | channel(colour.z);
    });
    sheet.changed();
    return std::move(sheet);
}

}  // namespace art
