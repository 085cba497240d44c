#include "client/widget/multiplayer/SeatRing.h"

#include "client/global.h"
#include "engine/motion/Ticker.h"

#include <algorithm>

namespace multiplayer {

TurnClock::TurnClock(const Json& turn, bool own)
    : end(Ticker::current().elapsed() + numberOf(field(turn, "left")) * ticksPerSecond / 1000),
      length(std::max(1., double(numberOf(field(turn, "length"))) * ticksPerSecond / 1000)),
      own(own),
      bar(put(*this, Placed{clockBar, {-clockBar.size.width / 2, -clockBar.size.height / 2}})),
      tip(putCentred(*this, clockTip.key, clockTip.size, {})),
      burning(scope(), everyTick, 0, [this] { show(); }) {
    touchable(false);
    burning.start();
    show();
}

void TurnClock::show() {
    constexpr int hurriedSeconds = 5;
    const auto left = std::max<std::int64_t>(0, end - Ticker::current().elapsed());
    const double share = std::min(1., double(left) / length);
    bar.width(std::max(1., clockBar.size.width * share));
    tip.x(bar.x() + clockBar.size.width * share);
    tip.rotation(double(left / 4 % 6));
    const int second = int(left / ticksPerSecond);
    if (own && second < hurriedSeconds && std::exchange(lastCalled, second) != second) playSound(sfx::hurry);
}

std::size_t SeatRing::placeOf(int seatindex) const {
    const int step = (seatindex - first) % spec.seats;
    return std::size_t((step + spec.seats) % spec.seats);
}

void SeatRing::show(const Json& table, int firstSeat) {
    clear();
    first = firstSeat;
    const int own = int(numberOf(field(table, "seatindex")));
    const Json& acting = listOf(field(table, "turn", "seats"));
    for (int index = 1; index <= spec.seats; ++index) {
        const Spot middle = middleOf(index);
        const Json& seat = entryOf(field(table, "seats"), index);
        if (!seat.is_null()) {
            const Json& player = entryOf(field(table, "match", "players"), index);
            putSeat(seat, flagOf(field(seat, "playing")) ? numberOf(field(player, "bettotal")) : 0, middle);
        } else if (own == 0) {
            const Spot corner{middle.x - emptySeat.size.width / 2, middle.y - emptySeat.size.height / 2};
            put(*this, TouchPictures{.up = emptySeat, .at = corner}).tapped.connect(scope(), [this, index] {
                chosen(index);
            });
        }
        if (std::count(acting.begin(), acting.end(), index) > 0)
            make<TurnClock>(field(table, "turn"), index == own).at(middle.x, middle.y + seatPlate.size.height / 2 + 6);
    }
}

// What he has bet leaves his deposit only with the settlement, but he can't bet it again.
void SeatRing::putSeat(const Json& seat, Money staked, Spot middle) {
    const auto [width, height] = seatPlate.size;
    const double textMiddle = (face.width - 6) / 2., room = width - face.width - 14;
    auto& plate = make<Node>();
    plate.at(middle.x, middle.y);
    plate.touchable(false);
    putCentred(plate, seatPlate.key, seatPlate.size, {});
    putCentred(plate, numbered(face.key, int(std::abs(numberOf(field(seat, "avatar"))) % faces) + 1), {height, height},
               {(height - width) / 2, 0});
    putWords(plate, textOf(field(seat, "name")), {textMiddle, -14}, room, 18);
    putWords(plate, shownMoney(numberOf(field(seat, "deposit")) - staked), {textMiddle, 12}, room, 20, 0xffe45c);
    if (numberOf(field(seat, "status")) < 0) plate.tone({.saturation = -1});
}

}  // namespace multiplayer
