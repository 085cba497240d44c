/*
 * Draws into an off-screen layer on first use and afterwards puts the same pixels on the caller's
 * canvas. Each cached drawing has its own map of copies, which hold their pixels weakly, while one
 * list shared by all drawings keeps the six latest alive. `put` finds the copy, locks it, draws if
 * its pixels are gone, and then marks them as used.
 */
#include "media/paint/cachedDrawing.h"

#include <algorithm>
#include <array>
#include <map>
#include <memory>
#include <mutex>
#include <string>
#include <utility>

namespace art {

namespace {

using WordDrawing = std::function<void(Layer&, std::string_view language)>;
using Pixels = std::shared_ptr<const Layer>;

// Keeps the pictures that were used last, and frees older ones.
void keep(const Pixels& pixels) {
    static std::mutex access;
    static std::array<Pixels, 6> latest;
    const std::lock_guard lock(access);
    // The search leaves out the last slot, so a picture that isn't found overwrites the oldest
    // one. The rotation then brings it to the front: using c in a b c d e f gives c a b d e f.
    const auto place = std::find(latest.begin(), latest.end() - 1, pixels);
    *place = pixels;
    std::rotate(latest.begin(), place, place + 1);
}

class CachedDrawing {
public:
    explicit CachedDrawing(WordDrawing drawing) : drawing(std::move(drawing)) {}

    void put(cairo_t* c, std::string_view language) {
        Copy& copy = copyFor(c, language);
        const std::lock_guard lock(copy.access);  // other threads wait until the drawing is finished
        Pixels pixels = copy.pixels.lock();
        if (!pixels) {
            const auto fresh = std::make_shared<Layer>(c);
            drawing(*fresh, language);
            copy.pixels = pixels = fresh;
        }
        pixels->put(c);
        keep(pixels);
    }

private:
    struct Copy {
        std::mutex access;
        std::weak_ptr<const Layer> pixels;
    };

    Copy& copyFor(cairo_t* c, std::string_view language) {
        cairo_matrix_t m;
        cairo_get_matrix(c, &m);
        const Area whole = extentOf(c);
        const std::lock_guard lock(access);
        // The key compares exact doubles, so a shifted or scaled canvas gets its own copy. Map
        // nodes don't move, so the reference stays valid after the lock is released.
        return copies[{std::string(language), {m.xx, m.yx, m.xy, m.yy, m.x0, m.y0, whole.x, whole.y, whole.w, whole.h}}];
    }

    const WordDrawing drawing;
    std::mutex access;
    std::map<std::pair<std::string, std::array<double, 10>>, Copy> copies;
};

}  // namespace

Drawing cachedDrawing(std::function<void(Layer&)> drawing) {
    const auto cached = std::make_shared<CachedDrawing>([=](Layer& sheet, std::string_view) { drawing(sheet); });
    return [=](cairo_t* c) { cached->put(c, {}); };
}

std::function<void(cairo_t*, std::string_view)> cachedDrawing(WordDrawing drawing) {
    const auto cached = std::make_shared<CachedDrawing>(std::move(drawing));
    return [=](cairo_t* c, std::string_view language) { cached->put(c, language); };
}

}  // namespace art
