/*
 * Stores a height and a material for each pixel of a figure, and turns them into light and shade
 * once its parts are in place. Each part is blended into both stores by its coverage, so later
 * parts win where they cover. `light` only reads the stores and recolours the figure, and
 * `contour` then puts a line behind the result. Both stores use the figure's own pixel grid, so
 * the figure passed to `darken` or `light` must have the form's size in pixels.
 */
#include "media/paint/Form.h"

#include "media/paint/Shading.h"

#include <numeric>

namespace art {

// ---------------------------------------------------------------- heights

static double areaOf(const Plane& cover) { return std::accumulate(cover.values.begin(), cover.values.end(), 0.); }

// Lays a part onto the surface below it. That surface is smoothed first, over distances up to `breadth`.
void Form::layHeights(const Plane& cover, const PixelBox& place, const Plane& relief, double breadth) {
    // A part may stick out of the figure. With `place.left` at -3 the loop starts at the part's
    // column 3, which falls on the figure's column 0.
    const int left = std::max(0, -place.left), right = std::min(place.columns, heights.columns - place.left);
    const int top = std::max(0, -place.top), bottom = std::min(place.rows, heights.rows - place.top);
    Plane ground(cover.columns, cover.rows), share = cover;
    for (int y = top; y < bottom; y++) {
        const float *below = heights.row(y + place.top) + place.left, *covered = cover.row(y);
        for (int x = left; x < right; x++) ground.row(y)[x] = below[x] * covered[x];
    }
    // Dividing one blurred plane by the other gives the mean height beneath the part alone. On
    // level ground of height 10, where the blurred cover is .5, `ground` holds 5, and 5 / .5 gives
    // 10 again. Without the division, the part would sink towards its edges.
    blur(ground, breadth);
    blur(share, breadth);
    for (int y = top; y < bottom; y++) {
        float* height = heights.row(y + place.top) + place.left;
        const float *covered = cover.row(y), *level = ground.row(y), *weight = share.row(y), *above = relief.row(y);
        for (int x = left; x < right; x++)
            if (covered[x] > 0)
                height[x] += covered[x] * (level[x] / std::max(weight[x], 1e-3f) + above[x] - height[x]);
    }
}

void Form::lay(const Layer& part, const PixelBox& place, const Plane& relief, const Matter& of) {
    const Plane cover = part.coverage();
    const double area = areaOf(cover);
    // This comes before the search for the largest height, because an empty plane has none.
    if (area < 1) return;
    const double breadth = std::sqrt(area), top = *std::max_element(relief.values.begin(), relief.values.end());
    // `bulk` is 1 for rounded bodies. It is smaller for plates, which don't follow the shape of the parts below them.
    const double bulk = std::clamp(top / breadth * 6, .25, 1.);
    // A flat part has a bulk of .25 and smooths the ground over .81 of its breadth, so it bridges
    // what lies below. At a breadth of 60, a part 10 high reaches a bulk of 1 and smooths over
    // only 15, so it follows the ground.
    Plane raised = relief;
    // Even a flat part rises by half a unit. Otherwise its edge would cast no shade, and `light`
    // would skip a figure made of plates.
    for (float& height : raised.values) height += float(.5 * part.scale());
    layHeights(cover, place, raised, std::max(breadth * (1 - .75 * bulk), top));
    const Surface own{float(bulk), float(of.flesh), float(of.sheer)};
    setSurfaces(cover, place, [&](int, int) { return own; });
}

void Form::lay(const Form& group, const Plane& cover, const PixelBox& place) {
    // No lift is added here, because the group's parts got theirs when they were laid.
    layHeights(cover, place, group.heights, std::sqrt(areaOf(cover)));
    setSurfaces(cover, place, [&](int x, int y) { return group.surfaceAt(x, y); });
}

// `surfaceOf` gets the part's own x and y, but the stored surface is found with the figure's. A
// half-covered pixel ends up with half of each material.
template <class SurfaceOf>
void Form::setSurfaces(const Plane& cover, const PixelBox& place, const SurfaceOf& surfaceOf) {
    for (int y = std::max(0, -place.top); y < std::min(place.rows, heights.rows - place.top); y++)
        for (int x = std::max(0, -place.left); x < std::min(place.columns, heights.columns - place.left); x++) {
            const float covered = cover.row(y)[x];
            if (covered <= 0) continue;
            const Surface above = surfaceOf(x, y);
            Surface& known = surfaces[indexOf(x + place.left, y + place.top)];
            known.round += (above.round - known.round) * covered;
            known.flesh += (above.flesh - known.flesh) * covered;
            known.sheer += (above.sheer - known.sheer) * covered;
        }
}

void Form::hide(const Layer& paint, const PixelBox& place) {
    Plane cover = paint.coverage();
    // Only nearly opaque paint hides relief: cover of .6 or less becomes 0, .8 becomes .5, and 1
    // stays 1.
    for (float& value : cover.values) value = std::max(0.f, value * 2.5f - 1.5f);
    const double breadth = std::sqrt(areaOf(cover)) * .25;
    // Small or thin paint hides nothing: its area must equal at least a square of 8 units.
    if (breadth < 2 * paint.scale()) return;
    blur(cover, breadth * .6);  // without the blur, the paint's edge would show as a step
    // A straight edge is left at about .5 by the blur and becomes 0 here, so the smoothing starts
    // there and grows inwards.
    for (float& value : cover.values) value = std::max(0.f, value * 2 - 1);
    layHeights(cover, place, Plane(cover.columns, cover.rows), breadth);
}

// ---------------------------------------------------------------- light

void Form::darken(Layer& figure, const Layer& part, Point offset, double radius, double strength) const {
    constexpr Rgb fullShade{.04f, .02f, .09f}, rose{.92f, .64f, .6f};  // what full shade leaves of red, green and blue
    const double scale = part.scale();
    const int margin = int(std::ceil(radius * 3 * scale)) + 1;
    const Plane body = part.coverage();
    Plane cast(body.columns + 2 * margin, body.rows + 2 * margin);
    for (int y = 0; y < body.rows; y++) std::copy_n(body.row(y), body.columns, cast.row(y + margin) + margin);
    blur(cast, radius * scale);
    const PixelBox place = part.boxOn(figure);
    const int left = place.left - margin + int(std::lround(offset.x * scale)),
              top = place.top - margin + int(std::lround(offset.y * scale));
    for (int y = std::max(0, top); y < std::min(figure.rows(), top + cast.rows); y++) {
        const float* dark = cast.row(y - top);
        std::uint32_t* pixels = figure.row(y);
        for (int x = std::max(0, left); x < std::min(figure.columns(), left + cast.columns); x++) {
            const std::uint32_t pixel = pixels[x];
            const float share = std::min(1.f, dark[x - left] * 1.1f) * float(strength), flesh = surfaceAt(x, y).flesh;
            const auto dimmed = [&](std::size_t i, int shift) {
                // Flesh moves the full shade from `fullShade` to `rose`, and `share` sets how much
                // of it is applied. At a share of .4, red keeps .616 without flesh and .968 with
                // full flesh.
                const float kept = 1 - share * (1 - fullShade[i] - (rose[i] - fullShade[i]) * flesh);
                return std::uint32_t(float(pixel >> shift & 255) * kept + .5f) << shift;
            };
            // Alpha is kept, so empty pixels around the figure stay empty. The shade must be drawn
            // before the part is laid, while `surfaceAt` still gives the material below.
            pixels[x] = (pixel & 0xff000000) | dimmed(0, 16) | dimmed(1, 8) | dimmed(2, 0);
        }
    }
    figure.changed();
}

namespace {

Plane blurred(Plane plane, double radius) {
    blur(plane, radius);
    return plane;
}

// Changes the colour of each pixel to the one that `change` returns for the old colour and the pixel's place.
template <class Change>
void eachColour(Layer& layer, const Change& change) {
    for (int y = 0; y < layer.rows(); y++) {
        std::uint32_t* pixels = layer.row(y);
        for (int x = 0; x < layer.columns(); x++) {
            const std::uint32_t pixel = pixels[x], covered = pixel >> 24;
            if (!covered) continue;
            const float opaque = float(covered);
            const auto part = [=](int shift) { return float(pixel >> shift & 255) / opaque; };
            // `change` must return values from 0 to 1. A larger one would exceed alpha or spill
            // into the next colour's bits.
            const auto byte = [=](float value) { return std::uint32_t(value * opaque + .5f); };
            const Rgb colour = change(Rgb{part(16), part(8), part(0)}, x, y);
            pixels[x] = covered << 24 | byte(colour[0]) << 16 | byte(colour[1]) << 8 | byte(colour[2]);
        }
    }
    layer.changed();
}

// How much of the lamp's light is blocked by higher places towards the lamp, from 0 to 1.
Plane shadowsOn(const Plane& heights, const Direction& lamp, double scale, double reach) {
    // The lamp must stand to one side, because the steps below divide by this length.
    const double level = std::hypot(lamp.x, lamp.y);
    Plane shadows(heights.columns, heights.rows);
    for (double distance = 1.5; distance < reach; distance = distance * 1.18 + .5) {
        const int stepX = int(std::lround(lamp.x / level * distance)), stepY = int(std::lround(lamp.y / level * distance));
        // A place blocks light only if it rises above the ray, which has gained `climb` by then.
        // Sharpness falls with distance, so far things throw softer shadows.
        const float climb = float(distance * lamp.z / level * .8), sharpness = float(1 / (1.2 * scale + distance * .55));
        // Distant things block less light, since light also comes around them.
        const float strength = float(1 - distance / reach);
        const int left = std::max(0, -stepX), right = std::min(heights.columns, heights.columns - stepX);
        for (int y = std::max(0, -stepY); y < std::min(heights.rows, heights.rows - stepY); y++) {
            const float *here = heights.row(y), *there = heights.row(y + stepY) + stepX;
            float* shadow = shadows.row(y);
            for (int x = left; x < right; x++)
                shadow[x] = std::max(shadow[x], std::min(1.f, (there[x] - here[x] - climb) * sharpness) * strength);
        }
    }
    blur(shadows, .5 * scale);
    return shadows;
}

// Treats the whole figure as one large ball, so that its light side and its dark side stretch across all parts. The
// effect is weaker for figures as wide as a scene.
class Whole {
public:
    Whole(const Plane& cover, const Direction& lamp, double strength, double widest) {
        double area = 1e-6, sumX = 0, sumY = 0, squares = 0;
        for (int y = 0; y < cover.rows; y++)
            for (int x = 0; x < cover.columns; x++) {
                const double covered = cover.row(y)[x];
                area += covered, sumX += covered * x, sumY += covered * y;
                squares += covered * (double(x) * x + double(y) * y);
            }
        const double middleX = sumX / area, middleY = sumY / area;
        const double size = std::sqrt(std::max(1., squares / area - middleX * middleX - middleY * middleY));
        // A figure whose size is twice `widest` gets half the strength.
        const double fall = strength / size * std::min(1., widest / size);
        acrossX = float(lamp.x * fall), acrossY = float(lamp.y * fall);
        // This makes the result 0 at the middle of the figure, positive towards the lamp and
        // negative away from it.
        start = float(-middleX * acrossX - middleY * acrossY);
    }
    float operator()(int x, int y) const { return start + float(x) * acrossX + float(y) * acrossY; }

private:
    float acrossX, acrossY, start;
};

// Paint in the shade. White takes the sky's colour, flesh turns rose, yellow turns to orange instead of brown, and
// other colours grow deeper. Sheer material glows with the light that shines through it.
Rgb shaded(const Rgb& paint, float darkness, float flesh, float sheer) {
    constexpr Rgb sky{.82f, .90f, 1.16f}, rose{1.f, .72f, .68f};
    const auto [least, most] = std::minmax({paint[0], paint[1], paint[2]});
    const float pale = std::clamp((least / std::max(most, .01f) - .5f) / .4f, 0.f, 1.f);
    const float golden = std::clamp(2 * (std::min(paint[0], paint[1]) - paint[2]) - .4f, 0.f, 1.f);
    const Rgb ripe{1 + .14f * golden, 1 - .1f * golden, 1};
    Rgb result;
    for (std::size_t i = 0; i < 3; i++) {
        // Weaker channels are pushed further below the strongest, which deepens the hue. In full
        // shade without flesh or sheer, a yellow of 1, .8, .1 becomes about .89, .48, 0.
        const float rich = std::max(0.f, most + (paint[i] - most) * (1.3f - .3f * pale));
        const float deep = rich * (.5f + .28f * paint[i]) * (1 + (sky[i] - 1) * pale) * ripe[i];
        const float glowing = std::max(0.f, most + (paint[i] - most) * 1.35f);
        const float seen = deep + (paint[i] * rose[i] - deep) * flesh + (glowing - deep) * sheer;
        result[i] = paint[i] + (seen - paint[i]) * darkness;
    }
    return result;
}

// The colour of paint in full light. It keeps its hue, and gets paler only where it would be brighter than white.
Rgb sunlit(const Rgb& paint, float strength) {
    constexpr Rgb sun{1.f, .93f, .78f};
    const float gain = 1 + .42f * strength, most = std::max({paint[0], paint[1], paint[2]}) * gain;
    // Whatever the strongest channel has above 1 is turned into paleness. At full strength, paint
    // of 1, .5, 0 reaches 1.42 and ends at about 1, .61, .18.
    const float peak = std::max(1.f, most), bleached = std::max(0.f, most - 1) * .55f;
    Rgb result;
    for (std::size_t i = 0; i < 3; i++) {
        const float value = paint[i] * gain / peak;
        result[i] = value + (1 - value) * bleached * sun[i];
    }
    return result;
}

}  // namespace

void Form::light(Layer& figure, const Light& light) const {
    const double scale = figure.scale();
    const float top = *std::max_element(heights.values.begin(), heights.values.end());
    if (top <= 0) return;
    const Direction lamp(light.x, light.y, light.z);
    const Plane cover = figure.coverage(), shadows = shadowsOn(heights, lamp, scale, std::max(top * 1.3, 12 * scale));
    const Plane body = blurred(heights, std::max(top * .25, 1.5 * scale)), around = blurred(heights, 1.6 * scale),
                bulk = blurred(heights, std::max(top * .6, 1.5 * scale));
    const Whole whole(cover, lamp, .26 * std::min(1., top / (12 * scale)), 90 * scale);
    const int edgeX = int(std::lround(light.backX * 1.6 * scale)), edgeY = int(std::lround(light.backY * .6 * scale));
    const Rgb rim = rgb(light.rim);

    // How far the surface at a place is turned towards the lamp; 0 where it is level. The slope is multiplied by the
    // height and divided by the radius, as on a ball. So a large body turns away slowly, all the way to its edge.
    const auto facing = [&](int x, int y) {
        const float height = body.row(y)[x], radius = std::max(float(14 * scale), .5f * top + .65f * bulk.row(y)[x]);
        // On a ball of radius 50, at 30 from the middle, the height is 40 and the slope -.75, so
        // slope times height over radius is -.6. The minus sign makes the turn point outwards. The
        // difference below spans two pixels, so .65 instead of .5 enlarges the turn to .78.
        const float bend = -.65f * height / radius;
        const float turnX = (body.at(x + 1, y) - body.at(x - 1, y)) * bend,
                    turnY = (body.at(x, y + 1) - body.at(x, y - 1)) * bend;
        // The enlarged turn can exceed 1, so the root needs a lower limit. A level surface gives
        // 0.
        const float turnZ = std::sqrt(std::max(.02f, 1 - turnX * turnX - turnY * turnY)) - 1;
        return (turnX * lamp.x + turnY * lamp.y + turnZ * lamp.z + whole(x, y)) * surfaceAt(x, y).round;
    };
    const auto relit = [&](const Rgb& paint, int x, int y) {
        const Surface& of = surfaceAt(x, y);
        const float towards = facing(x, y), away = std::clamp(-towards * 1.75f - .1f, 0.f, 1.f);
        const float crease = std::clamp((around.row(y)[x] - heights.row(y)[x]) / float(2.5 * scale), 0.f, 1.f);
        // The light left by each kind of shade is multiplied, so overlapping shades can't exceed
        // full darkness. With all three at 1, the result is 1 - .1 * .58 * .55, about .97.
        const float dark = 1 - (1 - .9f * away) * (1 - .42f * crease) * (1 - .45f * shadows.row(y)[x]);
        // This is above 0 only where the cover drops one step towards the back light, which is
        // along that edge.
        const float edge = .45f * std::max(0.f, cover.row(y)[x] - cover.at(x + edgeX, y + edgeY));
        Rgb seen = sunlit(shaded(paint, dark * (1 - .4f * of.flesh), of.flesh, of.sheer),
                          std::clamp(towards * 2 + .15f + .35f * of.flesh, 0.f, 1.f));
        for (std::size_t i = 0; i < 3; i++) seen[i] = std::min(1.f, seen[i] + edge * rim[i] * (.1f + .9f * paint[i]));
        return seen;
    };
    eachColour(figure, relit);
}

// ---------------------------------------------------------------- contour

void contour(Layer& figure, Colour colour, double width, const Light& light) {
    const double scale = figure.scale(), level = std::hypot(light.x, light.y), aside = width * .35 * scale;
    const int towardsX = int(std::lround(light.x / level * aside)),
              towardsY = int(std::lround(light.y / level * aside));
    const Plane body = figure.coverage();
    Plane outside = body, line = body;
    for (float& value : outside.values) value = 1 - value;
    outside = distanceInside(outside);
    for (int y = 0; y < body.rows; y++)
        for (int x = 0; x < body.columns; x++) {
            const float covered = body.row(y)[x];
            // The distance is read a little nearer to the lamp. This makes the line about .45 of
            // `width` thick on the lamp's side and 1.15 on the far side.
            const float reach = float(width * .8 * scale + .5) - outside.at(x + towardsX, y + towardsY) + covered;
            // The line also fills the body, so no gap shows at the figure's soft edge when it is
            // merged behind.
            line.row(y)[x] = covered > .5f ? 1 : std::clamp(reach, 0.f, 1.f);
        }
    blur(line, .3 * scale);

    Layer edge = coloured(line, figure, colour), beside = figure;
    blur(beside, 1.6);
    eachColour(edge, [&](Rgb ink, int x, int y) {
        const std::uint32_t near = beside.row(y)[x], known = near >> 24;
        // A nearly empty pixel holds too few steps of colour to give a reliable tone, so the ink
        // stays plain.
        if (known < 8) return ink;
        for (std::size_t i = 0; i < 3; i++) {
            const float tone = float(near >> (16 - 8 * i) & 255) / float(known);
            ink[i] = std::min(1.f, ink[i] * .5f + tone * tone * .34f);
        }
        return ink;
    });
    figure.merge(edge, CAIRO_OPERATOR_DEST_OVER);
}

}  // namespace art
