/*
 * Lays out tiles in a row and lets the player choose one with two taps. show() builds one node per
 * name in the same order, so touched() can turn the node under the finger into an index of
 * `names`. xOf() spaces the tiles, and lift() keeps at most one of them raised.
 */
#include "client/widget/multiplayer/MahjongTiles.h"

#include "engine/display/fingertip.h"
#include "records/Mahjong.h"

#include <algorithm>

namespace multiplayer {

namespace {

constexpr double tileWidth = 60, tileHeight = tileWidth * mahjongBack.height / mahjongBack.width, tilePitch = 58;

}  // namespace

Node& putTiles(Node& into, const std::vector<std::string>& names, Spot first, double width) {
    auto& row = into.make<Node>();
    row.at(first.x, first.y);
    row.touchable(false);
    for (double x = 0; const std::string& name : names) {
        putCentred(row, mahjongPicture(name), {width, width * mahjongBack.height / mahjongBack.width}, {x, 0});
        x += width * tilePitch / tileWidth;
    }
    return row;
}

void MahjongTiles::show(std::vector<std::string> wanted, const std::string& drawn) {
    // The drawn tile goes to the end and the others keep their order: a b c with b drawn becomes a
    // c b.
    if (const auto last = std::ranges::find(wanted, drawn); last != wanted.end())
        std::rotate(last, last + 1, wanted.end());
    const double wantedGap = drawn.empty() ? 0 : 14;
    if (wanted == names && wantedGap == gap) return;
    names = std::move(wanted);
    gap = wantedGap;
    clear();
    for (std::size_t tile = 0; tile < names.size(); ++tile)
        putCentred(*this, mahjongPicture(names[tile]), {tileWidth, tileHeight}, {xOf(tile), middle.y}).touchable(true);
    raised = none;
}

void MahjongTiles::deal(Spot from) {
    for (double delay = 0; const auto& tile : children()) flyIn(*tile, from, delay += 0.05);
}

double MahjongTiles::xOf(std::size_t tile) const {
    const double count = double(names.size());
    // Centres the row together with its gap: 14 tiles around 480 with a gap of 14 run from 480 -
    // (754 + 14) / 2 = 96 to 864.
    return middle.x - (tilePitch * (count - 1) + gap) / 2 + tilePitch * double(tile) +
           (tile + 1 == names.size() ? gap : 0);
}

Point MahjongTiles::spotOf(const std::string& name) const {
    return toStage({xOf(std::size_t(std::ranges::find(names, name) - names.begin())), middle.y});
}

void MahjongTiles::lift(std::size_t wanted) {
    raised = wanted;
    for (std::size_t tile = 0; tile < names.size(); ++tile) children()[tile]->y(middle.y - (tile == raised ? 18 : 0));
}

void MahjongTiles::touched(std::span<const Touch> touches) {
    for (const Touch& touch : touches) {
        // A finger that leaves its tile before it lifts does nothing.
        if (touch.phase != Touch::ended || !touch.target.bounds(*this).contains(toOwn(placeMeant(touch)))) continue;
        const auto at = std::ranges::find(children(), &touch.target, &std::unique_ptr<Node>::get);
        const auto tile = std::size_t(at - children().begin());
        if (tile >= names.size()) continue;
        const bool again = tile == raised;
        lift(again ? none : tile);
        // Sends a copy, because a listener may call show(), which replaces `names` while the
        // argument is still in use.
        if (again) chosen(std::string(names[tile]));
    }
}

}  // namespace multiplayer
