// Places, sizes and colours, in units of the stage. Records and drawings have types of their own, since neither may use
// the engine.
#pragma once

#include <algorithm>
#include <compare>
#include <cstdint>
#include <numbers>

struct Point {
    double x = 0, y = 0;
    bool operator==(const Point&) const = default;
};

struct Size {
    double width = 0, height = 0;
    bool operator==(const Size&) const = default;
};

struct Rect {
    double x = 0, y = 0, width = 0, height = 0;

    double right() const { return x + width; }
    double bottom() const { return y + height; }
    bool empty() const { return width <= 0 || height <= 0; }
    bool contains(Point p) const { return p.x >= x && p.y >= y && p.x < right() && p.y < bottom(); }
    bool operator==(const Rect&) const = default;
};

inline Rect united(const Rect& a, const Rect& b) {
    if (a.empty()) return b;
    if (b.empty()) return a;
    const double x = std::min(a.x, b.x), y = std::min(a.y, b.y);
    return {x, y, std::max(a.right(), b.right()) - x, std::max(a.bottom(), b.bottom()) - y};
}

// Transforms a point from one space to another: x' = a x + c y + tx, y' = b x + d y + ty.
struct Matrix {
    float a = 1, b = 0, c = 0, d = 1, tx = 0, ty = 0;

    Point operator*(Point p) const { return {a * p.x + c * p.y + tx, b * p.x + d * p.y + ty}; }
    Matrix operator*(const Matrix& m) const {  // transforms by m first, then by this matrix
        return {a * m.a + c * m.b, b * m.a + d * m.b,        a * m.c + c * m.d,
                b * m.c + d * m.d, a * m.tx + c * m.ty + tx, b * m.tx + d * m.ty + ty};
    }
    Matrix inverse() const;  // all zero if the matrix is flat
};

// An angle, clockwise. Every use names the unit, so that degrees and radians can't be confused.
class Angle {
public:
    constexpr Angle() = default;
    static constexpr Angle radians(double count) { return Angle(count); }
    static constexpr Angle degrees(double count) { return Angle(count * std::numbers::pi / 180); }
    static constexpr Angle turns(double count) { return Angle(count * 2 * std::numbers::pi); }

    constexpr double radians() const { return value; }
    constexpr double degrees() const { return value * 180 / std::numbers::pi; }

    constexpr Angle operator-() const { return Angle(-value); }
    constexpr Angle operator+(Angle other) const { return Angle(value + other.value); }
    constexpr Angle operator*(double times) const { return Angle(value * times); }
    constexpr auto operator<=>(const Angle&) const = default;

private:
    explicit constexpr Angle(double radians) : value(radians) {}
    double value = 0;
};

// An angle brought between -pi and pi, with its sine and cosine to seven digits.
struct Direction {
    Direction() = default;
    explicit Direction(Angle angle) { turnTo(angle); }
    void turnTo(Angle);
    float sine = 0, cosine = 1, radians = 0;
};

using Colour = std::uint32_t;  // 0xRRGGBB
