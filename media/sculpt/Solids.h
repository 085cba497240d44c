// Distances to simple solids, in single precision: millions of them are measured for a picture.
#pragma once

#include <array>
#include <cstdint>

#include "media/sculpt/Sculpture.h"

namespace art {

struct Vec3 {
    float x = 0, y = 0, z = 0;

    Vec3() = default;
    Vec3(float x, float y, float z) : x(x), y(y), z(z) {}
    explicit Vec3(Vec v) : x(float(v.x)), y(float(v.y)), z(float(v.z)) {}
    friend Vec3 operator+(Vec3 a, Vec3 b) { return {a.x + b.x, a.y + b.y, a.z + b.z}; }
    friend Vec3 operator-(Vec3 a, Vec3 b) { return {a.x - b.x, a.y - b.y, a.z - b.z}; }
    friend Vec3 operator*(Vec3 a, float by) { return {a.x * by, a.y * by, a.z * by}; }
    friend Vec3 operator*(Vec3 a, Vec3 b) { return {a.x * b.x, a.y * b.y, a.z * b.z}; }
    friend float dot(Vec3 a, Vec3 b) { return a.x * b.x + a.y * b.y + a.z * b.z; }
};
inline float length(Vec3 v) { return std::sqrt(dot(v, v)); }
inline Vec3 unit(Vec3 v) { return v * (1 / std::max(1e-9f, length(v))); }
inline Vec3 mixed(Vec3 a, Vec3 b, float shareOfB) { return a + (b - a) * shareOfB; }
Vec3 linear(Colour colour);  // light adds up in these numbers

struct Axes {
    Vec3 origin, x{1, 0, 0}, y{0, 1, 0}, z{0, 0, 1};

    Axes() = default;
    explicit Axes(const Joint& joint) : origin(joint.origin), x(joint.x), y(joint.y), z(joint.z) {}
    Vec3 in(Vec3 place) const {
        place = place - origin;
        return {dot(place, x), dot(place, y), dot(place, z)};
    }
};

// How far a place lies from a flat outline, below 0 inside.
class Outline {
public:
    explicit Outline(const Shape& shape);
    float operator()(float x, float y) const;
    Area within;

private:
    float perUnit;
    Plane distances;
};

struct Solid {
    enum class Kind : std::uint8_t { ball, limb, plate, turnery, ring };

    Kind kind = Kind::ball;
    bool hollow = false;
    bool continued = false;          // a piece of the same chain as the solid before it
    Axes axes = {};
    Vec3 radii = {};                 // of a ball; of a limb x here and y there; of a ring x itself, y its thickness
    float height = 0, since = 0;     // of a limb; and of the chain before it
    float round = 0;                 // of a plate, whose half thickness is radii.z
    Vec3 curl = {};                       // of a plate, a square of its distance from the middle
    std::shared_ptr<const Outline> outline = nullptr;
    float flow = 0;
    Vec3 colour = {};
    Vec3 centre = {};                // of a ball around it
    float reach = 0;
    int chain = 0;                   // which one it is a piece of; and a ball around that
    Vec3 around = {};
    float within = 0;

    float distance(Vec3 place) const;
    Vec3 grain(Vec3 place) const;    // where on the solid: y runs along its hairs
};

// Some solids of a mass, in their order.
class Group {
public:
    void add(const Solid& solid) {
        if (!solid.continued || all.empty() || all[first].solid->chain != solid.chain) first = all.size();
        all.push_back({solid.centre, solid.reach + solid.flow * .25f, solid.around, solid.within + solid.flow, &solid, 0, solid.hollow});
        all[first].pieces++;
    }
    bool empty() const { return all.empty(); }

    // What they make together; hollows take from those before them. `see` gets each with its own distance and that of
    // the whole so far.
    template <class See>
    float distance(Vec3 place, const See& see) const;
    float distance(Vec3 place) const {
        return distance(place, [](const Solid&, float, float) {});
    }

    // Where a look from the front first comes near any of them.
    float front(float x, float y, float hairs) const {
        float z = -1e9f;
        for (const Entry& entry : all) {
            const float aside = x - entry.centre.x, down = y - entry.centre.y, reach = entry.reach + hairs, left = reach * reach - aside * aside - down * down;
            if (left > 0 && !entry.hollow && entry.centre.z + reach > z) z = std::max(z, entry.centre.z + std::sqrt(left));
        }
        return z;
    }

private:
    struct Entry {  // what tells quickly whether a solid is too far to matter
        Vec3 centre;
        float reach;
        Vec3 around;
        float within;
        const Solid* solid;
        int pieces;  // of the same chain, with this one
        bool hollow;
    };
    std::vector<Entry> all;
    std::size_t first = 0;
};

template <class See>
float Group::distance(Vec3 place, const See& see) const {
    float whole = 1e9f;
    for (const Entry *entry = all.data(), *end = entry + all.size(); entry < end;) {
        const Entry* next = entry + entry->pieces;
        const Vec3 to = place - entry->around;
        const float far = entry->within + (entry->hollow ? std::max(0.f, -whole) : whole);
        if (far > 0 && dot(to, to) > far * far) {
            entry = next;
            continue;
        }
        const Solid& solid = *entry->solid;
        if (solid.hollow) {
            const float out = -solid.distance(place), near = std::max(solid.flow - std::abs(whole - out), 0.f);
            see(solid, out, whole);
            whole = std::max(whole, out) + (solid.flow > 0 ? near * near / (4 * solid.flow) : 0);
        } else {
            // Pieces of one chain don't swell each other.
            float here = 1e9f;
            const Solid* nearest = &solid;
            for (; entry < next; entry++) {
                const Vec3 off = place - entry->centre;
                const float reach = std::min(here, whole + solid.flow) + entry->reach;
                if (reach < 0 || dot(off, off) > reach * reach) continue;
                const float there = entry->solid->distance(place);
                if (there < here) here = there, nearest = entry->solid;
            }
            if (here < 1e8f) {
                see(*nearest, here, whole);
                const float near = std::max(solid.flow - std::abs(whole - here), 0.f);
                whole = std::min(whole, here) - (solid.flow > 0 ? near * near / (4 * solid.flow) : 0);
            }
        }
        entry = next;
    }
    return whole;
}

struct Dye {
    Axes axes = {};
    Vec3 radii = {};
    float softness = 0;
    Vec3 colour = {};
    float strength = 1;
    Joint joint = {};
    std::function<Colour(Vec, Colour)> rule = nullptr;
};

}  // namespace art
