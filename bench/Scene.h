// Two scenes for comparing `TreeDrawing` and `FastestDrawing`, which both draw them. In the busy scene, 2,000 half
// transparent pictures move and turn under one moving parent, and 40 numbers count. In the resting scene, 120 pictures
// and 20 numbers stand still.
//
// Both take their pictures from atlas.png. It holds 16 pictures of 64 x 64 at (4 + 72 column, 4 + 72 row) and digits of
// 14 x 28 at (4 + 20 digit, 300).
#pragma once

#include <cmath>
#include <cstdint>
#include <vector>

namespace {  // gives each source file its own copy, compiled with its own flags

struct Scene {
    struct Picture {
        float x, y, angle, speedX, speedY, turn, alpha;
        int number;
    };

    bool resting;
    int clips, inClip, texts;
    // When the scene is drawn, every 40 pictures of `free` are put into one group, and each `inClip` pictures of
    // `clipped` into one clip rectangle.
    std::vector<Picture> free, clipped;
    float worldX = 0, worldY = 0;
    int frame = 0;

    explicit Scene(bool resting)
        : resting(resting), clips(resting ? 5 : 15), inClip(resting ? 12 : 40), texts(resting ? 20 : 40) {
        for (int i = 0; i < (resting ? 60 : 1400); ++i) {
            Picture p;
            p.x = random() * 960, p.y = random() * 640, p.angle = random() * 6.2831853f;
            p.speedX = random() * 4 - 2, p.speedY = random() * 4 - 2, p.turn = random() * .2f - .1f;
            p.alpha = .4f + .6f * random(), p.number = i % 16;
            free.push_back(p);
        }
        for (int clip = 0; clip < clips; ++clip) {
            for (int i = 0; i < inClip; ++i) {
                Picture p;
                p.x = float(33 + 64 * (i % 2)), p.y = 464.f * float(i) / float(inClip) - 32;
                p.angle = random() * 6.2831853f, p.speedX = 0, p.speedY = float(2 + clip % 3);
                p.turn = random() * .2f - .1f, p.alpha = .4f + .6f * random(), p.number = (clip + i) % 16;
                clipped.push_back(p);
            }
        }
        moveWorld();
    }

    void step() {
        if (resting) return;
        ++frame;
        moveWorld();
        for (Picture& p : free) {
            p.x += p.speedX, p.y += p.speedY, p.angle += p.turn;
            if (p.x < 0)
                p.x += 960;
            else if (p.x >= 960)
                p.x -= 960;
            if (p.y < 0)
                p.y += 640;
            else if (p.y >= 640)
                p.y -= 640;
        }
        for (Picture& p : clipped) {
            p.y += p.speedY, p.angle += p.turn;
            if (p.y >= 432) p.y -= 464;
        }
    }

    // Where the groups, the clip rectangles of 130 x 400 and the texts lie in the world.
    static float groupX(int i) { return float(2 * (i % 7 - 3)); }
    static float groupY(int i) { return float(2 * (i / 7 - 2)); }
    static float clipX(int i) { return float(20 + 198 * (i % 5)); }
    static float clipY(int i) { return float(20 + 100 * (i / 5)); }
    static float textX(int i) { return float(4 + 120 * (i % 8)); }
    static float textY(int i) { return float(8 + 128 * (i / 8)); }

    void digits(int text, char* to) const {  // writes eight digits, and the 0 that ends them
        auto number = std::uint32_t((std::uint64_t(frame) * 1234577 + std::uint64_t(text) * 7654321) % 100000000);
        for (int i = 7; i >= 0; --i, number /= 10) to[i] = char('0' + number % 10);
        to[8] = 0;
    }

private:
    void moveWorld() {
        worldX = 16 * std::sin(float(frame) / 20);
        worldY = 12 * std::sin(float(frame) / 31);
    }
    float random() {
        seed = seed * 1664525u + 1013904223u;
        return float(seed / 4294967296.);
    }
    std::uint32_t seed = 12345;
};

}  // namespace
