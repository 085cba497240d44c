#include "engine/draw/Texture.h"

#include "engine/draw/Page.h"

#include <cstring>
#include <deque>
#include <mutex>
#include <optional>
#include <vector>

namespace {

constexpr int side = 2048;
constexpr int border = 1;  // each picture's edge is repeated around it, so that no neighbour shines through

// Also the long, low pictures of won lines, of which dozens are shown at once.
bool sharesPage(const Pixels& picture) {
    return std::max(picture.width, picture.height) <= side - 2 * border &&
           picture.width * picture.height <= 1024 * 1024;
}

// Copies a picture onto the page at x, y, with its border.
void place(Page& page, const Pixels& picture, int x, int y) {
    const std::size_t row = std::size_t(picture.width) * 4;
    for (int j = -border; j < picture.height + border; ++j) {
        const std::uint8_t* from = picture.at(0, std::clamp(j, 0, picture.height - 1));
        std::uint8_t* to = page.pixels.at(x, y + j);
        std::memcpy(to, from, row);
        std::memcpy(to - 4, from, 4);
        std::memcpy(to + row, from + row - 4, 4);
    }
    page.changed(y - border, y + picture.height + border);
}

// The free room of a page lies above a skyline: from each step to the next, everything down to `y` is taken.
class Skyline {
public:
    struct Step {
        int x, y;
    };

    // Where the rectangle fits with the lowest lower edge.
    std::optional<Step> add(int width, int height) {
        std::size_t best = steps.size();
        int y = side;
        for (std::size_t i = 0; i < steps.size() && steps[i].x + width <= side; ++i) {
            const int top = topOver(i, width);
            if (top + height <= side && top < y) best = i, y = top;
        }
        if (best == steps.size()) return {};
        const Step place{steps[best].x, y};
        raise(best, place.x + width, y + height);
        return place;
    }

private:
    int topOver(std::size_t i, int width) const {
        const int right = steps[i].x + width;
        int top = 0;
        for (; i < steps.size() && steps[i].x < right; ++i) top = std::max(top, steps[i].y);
        return top;
    }

    void raise(std::size_t first, int right, int y) {
        std::size_t last = first;
        while (last + 1 < steps.size() && steps[last + 1].x < right) ++last;
        const int behind = steps[last].y, end = last + 1 < steps.size() ? steps[last + 1].x : side;
        steps[first].y = y;
        steps.erase(steps.begin() + first + 1, steps.begin() + last + 1);
        if (right < end) steps.insert(steps.begin() + first + 1, {right, behind});
    }

    std::vector<Step> steps{{0, 0}};
};

}  // namespace

Texture::Texture(std::shared_ptr<Page> page, Rect pixels, double scale) {
    const Size size{pixels.width / scale, pixels.height / scale};
    const Sprite whole{0,
                       0,
                       float(size.width),
                       float(size.height),
                       float(pixels.x),
                       float(pixels.y),
                       float(pixels.right()),
                       float(pixels.bottom())};
    area = std::make_shared<Area>(Area{std::move(page), pixels, scale, size, whole});
}

Texture Texture::part(Rect units) const {
    if (!area) return {};
    const double scale = area->scale;
    const Rect& all = area->pixels;
    return {area->page,
            {all.x + units.x * scale, all.y + units.y * scale, units.width * scale, units.height * scale},
            scale};
}

namespace {
std::mutex fullPagesMutex;
std::deque<std::weak_ptr<Page>> waiting;
}  // namespace

void fullPages::add(const std::shared_ptr<Page>& page) {
    const std::lock_guard lock(fullPagesMutex);
    std::erase_if(waiting, [](const auto& one) { return one.expired(); });
    if (page) waiting.push_back(page);
}

std::shared_ptr<Page> fullPages::take() {
    const std::lock_guard lock(fullPagesMutex);
    std::shared_ptr<Page> next;
    while (!next && !waiting.empty()) {
        next = waiting.front().lock();
        waiting.pop_front();
    }
    return next;
}

struct Album::State {
    std::shared_ptr<Page> page;
    Skyline skyline;

    ~State() { fullPages::add(page); }

    void turnPage() {
        fullPages::add(page);
        page = std::make_shared<Page>(side, side / 8);
        skyline = {};
    }

    // A page begins low and grows, since many albums hold only a few pictures.
    void grow(int height) {
        int rows = page->pixels.height;
        while (rows < height) rows *= 2;
        if (rows == page->pixels.height) return;
        page->pixels.height = rows;
        page->pixels.bytes.resize(std::size_t(side) * rows * 4);
        page->onDriver = nullptr;
    }
};

Album::Album() : state(std::make_unique<State>()) {}
Album::~Album() = default;

Texture Album::add(Pixels picture, double scale) {
    if (picture.empty()) return {};
    const Rect area{0, 0, double(picture.width), double(picture.height)};
    if (!sharesPage(picture)) {
        auto own = std::make_shared<Page>(0, 0);
        own->pixels = std::move(picture);
        fullPages::add(own);
        return {std::move(own), area, scale};
    }

    const int width = picture.width + 2 * border, height = picture.height + 2 * border;
    if (!state->page) state->turnPage();
    auto room = state->skyline.add(width, height);
    if (!room) {
        state->turnPage();
        room = state->skyline.add(width, height);
    }
    const int x = room->x + border, y = room->y + border;
    state->grow(y + picture.height + border);
    place(*state->page, picture, x, y);
    return {state->page, {double(x), double(y), area.width, area.height}, scale};
}
