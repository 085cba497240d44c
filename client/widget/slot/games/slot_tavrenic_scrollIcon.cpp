/*
 * Moves two rows of three icons through a clipped window: `leaving` slides out while `coming`
 * follows one strip height behind. After each full height both rows jump back, `leaving` takes
 * over the icons that have just arrived, and `coming` gets new ones, so the strip seems endless. A
 * result waits for such a jump and then needs one more full height to arrive.
 */
#include "client/widget/slot/games/slot_tavrenic_scrollIcon.h"

#include "client/assets.h"
#include "client/widget/put.h"

#include <cmath>
#include <utility>

namespace {

constexpr Extent icon{130, 131};

}  // namespace

slot_tavrenic_scrollIcon::slot_tavrenic_scrollIcon(const slots::tavrenic::Strip& strip, Icons shown)
    : strip(strip), next(shown), rolling(scope(), everyTick, 0, [this] { roll(); }) {
    at(strip.at.x, strip.at.y);
    touchable(false);
    clipRect(Rect{0, 0, strip.at.width, strip.at.height});
    const double wide = strip.at.width / double(shown.size());
    for (std::size_t place = 0; place < shown.size(); ++place)
        for (auto* row : {&leaving, &coming})
            (*row)[place] = &put(*this, Picture{shown[place], Media::Game},
                                 {wide * (double(place) + 0.5) - icon.width / 2, 0, icon.width, icon.height});
    placeIcons();
}

void slot_tavrenic_scrollIcon::show(const std::array<Image*, 3>& row, const Icons& icons) {
    for (std::size_t place = 0; place < row.size(); ++place)
        row[place]->texture(assets.gameAssetsManager.texture(icons[place]));
}

void slot_tavrenic_scrollIcon::placeIcons() {
    // An icon 131 high in a strip 151 high rests at 10. With a negative step both rows move up, so
    // the coming row starts one strip height below.
    const double direction = strip.step < 0 ? -1 : 1, top = (strip.at.height - icon.height) / 2 + direction * rolled;
    for (Image* image : leaving) image->y(top);
    for (Image* image : coming) image->y(top - direction * strip.at.height);
}

void slot_tavrenic_scrollIcon::startRoll(std::function<Icons()> icons) {
    more = std::move(icons);
    result.reset();
    last = false;
    rolling.start();
}

void slot_tavrenic_scrollIcon::setResult(double delay, const Icons& icons, Done done) {
    // Call this after `startRoll`, which resets `result`.
    rested = std::move(done);
    scope().clock().after(delay, [this, icons] { result = icons; });
}

void slot_tavrenic_scrollIcon::roll() {
    rolled += std::abs(strip.step);
    if (rolled < strip.at.height) return placeIcons();
    rolled = 0;
    show(leaving, next);
    placeIcons();
    // `last` was set one full height ago, so the result has now arrived and the roll can end.
    if (last) {
        rolling.stop();
        return std::exchange(rested, {})();
    }
    last = result.has_value();
    next = last ? *result : more();
    show(coming, next);
}
