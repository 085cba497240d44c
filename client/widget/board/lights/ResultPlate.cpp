/*
 * Builds the plate that shows the outcome of a round: the winning symbols, the odds, the side and
 * a title for the kind of round. The constructor picks one of two layouts around the plate's own
 * middle, then lets the plate spring up to full size.
 */
#include "client/widget/board/lights/ResultPlate.h"

#include "client/assets.h"
#include "client/widget/board/parts.h"

#include <algorithm>

namespace boards {

static bool known(Name pattern, Name part) { return assets.gameAssetsManager.has(named(pattern, part)); }

static void putSide(Node& into, const DrawResult& result, Spot at) {
    if (isSide(result.side)) putCentred(into, sideMarks[std::ranges::find(sides, result.side) - sides], at);
}

ResultPlate::ResultPlate(const LightSpec& spec, const DrawResult& result, Spot middle, double gap) {
    std::vector<std::string> symbols = result.winners;
    // Symbols without a picture are dropped first, so the choice of layout counts just those that
    // can be shown.
    std::erase_if(symbols, [&](const std::string& symbol) { return !known(lampPicture, symbol); });
    symbols.resize(std::min(symbols.size(), spec.symbols().size()));
    gap > 0 && symbols.size() == 1 ? putOnTwoPlates(symbols, result, gap) : putOnOnePlate(symbols, result);

    at(middle.x, middle.y);
    scale(0.3);
    scope().clock().tween(*this, 0.4, {{Property::scaleX, 1}, {Property::scaleY, 1}}, {.ease = backOut});
}

void ResultPlate::putOnOnePlate(const std::vector<std::string>& symbols, const DrawResult& result) {
    // Up to five symbols get the full 104, and seven get 560 / 7 = 80. The inner maximum avoids a
    // division by zero when there are none.
    const double count = double(symbols.size()), size = std::min(104., 560 / std::max(1., count));
    const double oddsRoom = count == 1 && result.winOdds > 0 ? 130 : 0, sideRoom = isSide(result.side) ? 74 : 0;
    // One symbol with odds and a side takes 104 + 130 + 74 = 308, so its content starts at -154.
    const double wide = std::max(count * size + oddsRoom + sideRoom, 120.), left = -wide / 2;
    put(*this, resultPlate, {left - 28, -size / 2 - 22, wide + 56, size + 44});
    for (std::size_t i = 0; i < symbols.size(); ++i)
        putCentred(*this, {lampPicture, int(size), int(size)}, {left + size * (double(i) + .5), 0}, symbols[i]);
    if (oddsRoom > 0) putDigits(*this, oddsText(result.winOdds), {left + size, -40, oddsRoom, 80}, 58);
    putSide(*this, result, {wide / 2 - 33, 0});
    if (known(kindTitle.key, result.kind)) putCentred(*this, kindTitle, {0, -size / 2 - 48}, result.kind);
}

void ResultPlate::putOnTwoPlates(const std::vector<std::string>& symbols, const DrawResult& result, double gap) {
    constexpr double size = 176, lamp = 136;
    // Leaves `gap` free between the plates: with 100, their middles are at 138 and their inner
    // edges at 50 on either side.
    const double aside = (gap + size) / 2;
    for (const double x : {-aside, aside}) put(*this, resultPlate, {x - size / 2, -size / 2, size, size});
    putCentred(*this, {lampPicture, int(lamp), int(lamp)}, {-aside, 0}, symbols.front());
    const bool paid = result.winOdds > 0;
    if (paid) putDigits(*this, oddsText(result.winOdds), {aside - size / 2 + 14, -74, size - 28, 84}, 62);
    // The mark moves down to make room for the odds, and stays in the middle without them.
    putSide(*this, result, {aside, paid ? 42. : 0});
    if (known(kindTitle.key, result.kind)) putCentred(*this, kindTitle, {0, size / 2 + 92}, result.kind);
}

}  // namespace boards
