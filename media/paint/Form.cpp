#include "media/paint/Form.h"

#include <array>
#include <cmath>
#include <numeric>

namespace art {

// ---------------------------------------------------------------- heights

static double areaOf(const Plane& cover) { return std::accumulate(cover.values.begin(), cover.values.end(), 0.); }

// The ground of a part is what lies below it, smoothed as far as `breadth`.
void Form::settle(const Plane& cover, const PixelBox& place, const Plane& relief, double breadth) {
    const int left = std::max(0, -place.left), right = std::min(place.columns, heights.columns - place.left);
    const int top = std::max(0, -place.top), bottom = std::min(place.rows, heights.rows - place.top);
    Plane ground(cover.columns, cover.rows), share = cover;
    for (int y = top; y < bottom; y++) {
        const float *below = heights.row(y + place.top) + place.left, *covered = cover.row(y);
        for (int x = left; x < right; x++) ground.row(y)[x] = below[x] * covered[x];
    }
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

void Form::lay(const Layer& part, const PixelBox& place, const Plane& relief) {
    const Plane cover = part.coverage();
    const double area = areaOf(cover);
    if (area < 1) return;
    const float thickness = float(.5 * part.scale());
    Plane raised = relief;
    float top = 0;
    for (float& height : raised.values) {
        top = std::max(top, height);
        height += thickness;
    }
    const bool stiff = top < 4.5 * part.scale();  // a plate doesn't bend over what it lies on
    settle(cover, place, raised, std::max(std::sqrt(area) * (stiff ? .8 : .25), double(top)));
    const float share = stiff ? .3f : 1;
    for (int y = std::max(0, -place.top); y < std::min(place.rows, round.rows - place.top); y++)
        for (int x = std::max(0, -place.left); x < std::min(place.columns, round.columns - place.left); x++) {
            float& known = round.row(y + place.top)[x + place.left];
            known += (share - known) * cover.row(y)[x];
        }
}

void Form::hide(const Layer& paint, const PixelBox& place) {
    Plane cover = paint.coverage();
    for (float& value : cover.values) value = std::max(0.f, value * 2.5f - 1.5f);
    const double breadth = std::sqrt(areaOf(cover)) * .25;
    if (breadth < 2 * paint.scale()) return;
    blur(cover, breadth * .6);  // or its edge would show as a step
    for (float& value : cover.values) value = std::max(0.f, value * 2 - 1);
    settle(cover, place, Plane(cover.columns, cover.rows), breadth);
}

// ---------------------------------------------------------------- light

namespace {

using Rgb = std::array<float, 3>;

struct Direction {
    float x, y, z;

    explicit Direction(const Light& light) {
        const double length = std::sqrt(light.x * light.x + light.y * light.y + light.z * light.z);
        x = float(light.x / length), y = float(light.y / length), z = float(light.z / length);
    }
};

// How far something nearer to the lamp stands in its way, from 0 to 1.
Plane shadowsOn(const Plane& heights, const Direction& lamp, double scale, double reach) {
    const double level = std::hypot(lamp.x, lamp.y);
    Plane shadows(heights.columns, heights.rows);
    for (double way = 1.5; way < reach; way = way * 1.18 + .5) {
        const int stepX = int(std::lround(lamp.x / level * way)), stepY = int(std::lround(lamp.y / level * way));
        const float climb = float(way * lamp.z / level * .8), sharpness = float(1 / (1.2 * scale + way * .55));
        const float strength = float(1 - way / reach);  // light comes around what is far away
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

// The figure as a single large ball: light falls off across all of it.
class Whole {
public:
    Whole(const Plane& cover, const Direction& lamp, double strength) {
        double area = 1e-6, sumX = 0, sumY = 0, squares = 0;
        for (int y = 0; y < cover.rows; y++)
            for (int x = 0; x < cover.columns; x++) {
                const double covered = cover.row(y)[x];
                area += covered, sumX += covered * x, sumY += covered * y;
                squares += covered * (double(x) * x + double(y) * y);
            }
        const double middleX = sumX / area, middleY = sumY / area;
        const double size = std::sqrt(std::max(1., squares / area - middleX * middleX - middleY * middleY));
        acrossX = float(lamp.x * strength / size), acrossY = float(lamp.y * strength / size);
        start = float(-middleX * acrossX - middleY * acrossY);
    }
    float operator()(int x, int y) const { return start + float(x) * acrossX + float(y) * acrossY; }

private:
    float acrossX, acrossY, start;
};

// Paint in the shade: white takes the sky's colour, all others grow deeper in their own.
Rgb shaded(const Rgb& paint, float darkness) {
    constexpr Rgb sky{.80f, .88f, 1.14f};
    const auto [least, most] = std::minmax({paint[0], paint[1], paint[2]});
    const float pale = std::clamp((least / std::max(most, .01f) - .65f) / .35f, 0.f, 1.f);
    Rgb result;
    for (std::size_t i = 0; i < 3; i++) {
        const float rich = std::max(0.f, most + (paint[i] - most) * 1.3f);
        const float deep = rich * (.36f + .40f * paint[i]) * (1 + (sky[i] - 1) * pale);
        result[i] = paint[i] + (deep - paint[i]) * darkness;
    }
    return result;
}

// Paint in full light keeps its hue, and bleaches only where it would be brighter than white.
Rgb sunlit(const Rgb& paint, float strength) {
    constexpr Rgb sun{1.f, .93f, .78f};
    const float gain = 1 + .42f * strength, most = std::max({paint[0], paint[1], paint[2]}) * gain;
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
    const Direction lamp(light);
    Plane body = heights, around = heights;
    blur(body, std::max(top * .28, 1.5 * scale));
    blur(around, 1.6 * scale);
    const Plane cover = figure.coverage(), shadows = shadowsOn(heights, lamp, scale, std::max(top * 1.3, 12 * scale));
    const Whole whole(cover, lamp, .26 * std::min(1., top / (12 * scale)));
    // A ball's normal is its slope times its height; so a large body turns slowly, all the way to its edge.
    const float bend = -.65f / std::max(top, float(14 * scale)), depth = float(2.5 * scale);
    const int edgeX = int(std::lround(light.backX * 1.6 * scale)), edgeY = int(std::lround(light.backY * .6 * scale));
    const Rgb rim{float(light.rim.r), float(light.rim.g), float(light.rim.b)};

    for (int y = 0; y < figure.rows(); y++) {
        std::uint32_t* pixels = figure.row(y);
        const float *here = body.row(y), *above = body.row(std::max(0, y - 1)),
                    *below = body.row(std::min(body.rows - 1, y + 1));
        for (int x = 0; x < figure.columns(); x++) {
            const std::uint32_t pixel = pixels[x], covered = pixel >> 24;
            if (!covered) continue;
            const float left = here[std::max(0, x - 1)], right = here[std::min(x + 1, body.columns - 1)];
            const float turnX = (right - left) * here[x] * bend, turnY = (below[x] - above[x]) * here[x] * bend;
            const float turnZ = std::sqrt(std::max(.02f, 1 - turnX * turnX - turnY * turnY)) - 1;
            const float facing =  // 0 where it is level
                (turnX * lamp.x + turnY * lamp.y + turnZ * lamp.z + whole(x, y)) * round.row(y)[x];
            const float away = std::clamp(-facing * 1.75f - .1f, 0.f, 1.f);
            const float crease = std::clamp((around.row(y)[x] - heights.row(y)[x]) / depth, 0.f, 1.f);
            const float dark = 1 - (1 - .9f * away) * (1 - .45f * crease) * (1 - .5f * shadows.row(y)[x]);
            const float edge = .45f * std::max(0.f, cover.row(y)[x] - cover.at(x + edgeX, y + edgeY));

            const float opaque = float(covered);
            const Rgb paint{float(pixel >> 16 & 255) / opaque, float(pixel >> 8 & 255) / opaque,
                            float(pixel & 255) / opaque};
            const Rgb seen = sunlit(shaded(paint, dark), std::clamp(facing * 2 + .15f, 0.f, 1.f));
            pixels[x] = covered << 24;
            for (std::size_t i = 0; i < 3; i++) {
                const float value = std::min(1.f, seen[i] + edge * rim[i] * (.1f + .9f * paint[i]));
                pixels[x] |= std::uint32_t(value * opaque + .5f) << (16 - 8 * i);
            }
        }
    }
    figure.changed();
}

// ---------------------------------------------------------------- contour

void contour(Layer& figure, Colour colour, double width, const Light& light) {
    const double scale = figure.scale(), level = std::hypot(light.x, light.y), aside = width * .35 * scale;
    const int towardsX = int(std::lround(light.x / level * aside)), towardsY = int(std::lround(light.y / level * aside));
    const Plane body = figure.coverage();
    Plane outside = body, line = body;
    for (float& value : outside.values) value = 1 - value;
    outside = distanceInside(outside);
    for (int y = 0; y < body.rows; y++)
        for (int x = 0; x < body.columns; x++) {
            const float covered = body.row(y)[x];
            const float reach = float(width * .8 * scale + .5) - outside.at(x + towardsX, y + towardsY) + covered;
            line.row(y)[x] = covered > .5f ? 1 : std::clamp(reach, 0.f, 1.f);
        }
    blur(line, .3 * scale);

    Layer edge = coloured(line, figure, colour), beside = figure;
    blur(beside, 1.6);
    for (int y = 0; y < edge.rows(); y++) {
        const std::uint32_t* near = beside.row(y);
        std::uint32_t* pixels = edge.row(y);
        for (int x = 0; x < edge.columns(); x++) {
            const std::uint32_t pixel = pixels[x], covered = pixel >> 24, known = near[x] >> 24;
            if (!covered || known < 8) continue;
            pixels[x] = covered << 24;
            for (int shift = 0; shift < 24; shift += 8) {
                const float tone = float(near[x] >> shift & 255) / float(known);
                const float deep = float(pixel >> shift & 255) * .5f + tone * tone * .34f * float(covered);
                pixels[x] |= std::uint32_t(std::min(float(covered), deep)) << shift;
            }
        }
    }
    edge.changed();
    figure.merge(edge, CAIRO_OPERATOR_DEST_OVER);
}

}  // namespace art
