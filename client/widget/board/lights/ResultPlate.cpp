#include "client/widget/board/lights/ResultPlate.h"

#include "client/assets.h"
#include "client/widget/board/parts.h"

#include <algorithm>

namespace boards {

ResultPlate::ResultPlate(const LightSpec& spec, const Result& result, Spot middle) {
    const auto known = [](Text pattern, Text part) { return assets.gameAssetsManager.has(named(pattern, part)); };
    std::vector<std::string> symbols = result.winners;
    std::erase_if(symbols, [&](const std::string& symbol) { return !known(lampPicture, symbol); });
    symbols.resize(std::min(symbols.size(), spec.symbols().size()));

    const double count = double(symbols.size()), size = std::min(104., 560 / std::max(1., count));
    const double oddsRoom = count == 1 && result.winOdds > 0 ? 130 : 0, sideRoom = isSide(result.side) ? 74 : 0;
    const double wide = std::max(count * size + oddsRoom + sideRoom, 120.), left = -wide / 2;
    put(*this, resultPlate, {left - 28, -size / 2 - 22, wide + 56, size + 44});
    for (std::size_t i = 0; i < symbols.size(); ++i)
        putCentred(*this, {lampPicture, int(size), int(size)}, {left + size * (double(i) + .5), 0}, symbols[i]);
    if (oddsRoom > 0) putFigures(*this, oddsText(result.winOdds), {left + size, -40, oddsRoom, 80}, 58);
    if (sideRoom > 0) putCentred(*this, sideMarks[std::ranges::find(sides, result.side) - sides], {wide / 2 - 33, 0});
    if (known(kindTitle.key, result.kind)) putCentred(*this, kindTitle, {0, -size / 2 - 48}, result.kind);

    at(middle.x, middle.y);
    scale(0.3);
    scope().motion().tween(*this, 0.4, {{Property::scaleX, 1}, {Property::scaleY, 1}}, {.ease = backOut});
}

}  // namespace boards
