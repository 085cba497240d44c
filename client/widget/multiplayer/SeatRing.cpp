/*
 * Draws the held seats of a table with face, name and money, and a shrinking clock at the seats
 * whose turn it is. SeatRing::show builds plates and clocks anew from a TableState, while the
 * buttons are made once and then only moved, shown or hidden. It stores the first seat before
 * anything is placed, because placeOf, and through it middleOf, count from there. A TurnClock then
 * runs on its own timer until the next show clears it away.
 */
#include "client/widget/multiplayer/SeatRing.h"

#include "client/global.h"
#include "engine/motion/Ticker.h"

#include <algorithm>
#include <set>

namespace multiplayer {

// A length below 1 becomes 1, since show divides by it. The bar lies around the node's origin, so
// that the clock is placed by its middle.
TurnClock::TurnClock(Moment until, Moment length, bool own)
    : until(until),
      length(std::max<Moment>(1, length)),
      own(own),
      bar(put(*this, Placed{clockBar, {-clockBar.size.width / 2, -clockBar.size.height / 2}})),
      tip(putCentred(*this, clockTip.key, clockTip.size, {})),
      burning(scope(), everyTick, 0, [this] { show(); }) {
    touchable(false);
    burning.start();
    show();
}

// Derives the whole picture from the time left. With 3 of 12 seconds left, the share is 0.25: the
// bar keeps a quarter of its width, and the tip sits at that end.
void TurnClock::show() {
    constexpr int hurriedSeconds = 5;
    const auto left = std::max<Moment>(0, until - Ticker::current().elapsed());
    const double share = std::min(1., double(left) / double(length));
    bar.width(std::max(1., clockBar.size.width * share));
    tip.x(bar.x() + clockBar.size.width * share);
    tip.rotation(Angle::radians(double(left / 4 % 6)));
    const int second = int(left / ticksPerSecond);
    // Sounds once as each of the seconds 4 to 0 begins. As show runs many times within a second,
    // lastCalled keeps the sound from repeating.
    if (own && second < hurriedSeconds && std::exchange(lastCalled, second) != second) playSound(sfx::hurry);
}

SeatRing::SeatRing(const MultiplayerSpec& spec) : spec(spec), people(make<Node>()) {
    for (int index = 1; index <= spec.seats; ++index) {
        PictureButton& button = *buttons.emplace_back(&put(*this, TouchPictures{.up = emptySeat}));
        button.visible(false);
        button.tapped.connect(scope(), [this, index] { chosen(index); });
    }
}

// The remainder is negative for seats before the first, so the number of seats is added. With 5
// seats and first = 4, seat 2 gives -2, then 3.
std::size_t SeatRing::placeOf(int seatindex) const {
    const int step = (seatindex - first) % spec.seats;
    return std::size_t((step + spec.seats) % spec.seats);
}

BySeat<int> facesAt(const TableState& table) {
    BySeat<int> worn;
    std::set<int> taken;
    const auto give = [&](int seat) {
        int number = std::abs(table.seats.at(seat).avatar) % faces;
        // If the face is taken, the next free one of the same sex is used; if there is none, one of the other sex.
        for (int tried = 1; tried < faces && taken.contains(number); ++tried)
            number = (number + (tried == faces / 2 ? 1 : 2)) % faces;
        taken.insert(number);
        worn[seat] = number + 1;
    };
    // This player chooses before the others, so that nobody can have taken his face.
    if (table.seats.contains(table.seat)) give(table.seat);
    for (const auto& [seat, person] : table.seats)
        if (seat != table.seat) give(seat);
    return worn;
}

void SeatRing::show(const TableState& table, int firstSeat) {
    people.clear();
    first = firstSeat;
    const BySeat<int> worn = facesAt(table);
    for (int index = 1; index <= spec.seats; ++index) {
        const Spot middle = middleOf(index);
        const bool held = table.seats.contains(index);
        if (held) putSeat(table.seats.at(index), index == table.seat ? ownPlate : seatPlate, worn.at(index), middle);
        PictureButton& button = *buttons[std::size_t(index - 1)];
        button.at(middle.x - emptySeat.size.width / 2, middle.y - emptySeat.size.height / 2);
        button.visible(!held && table.seat == 0);
        if (std::ranges::count(table.turn.seats, index) > 0)
            people.make<TurnClock>(table.turn.until, table.turn.length, index == table.seat)
                .at(middle.x, middle.y + seatPlate.size.height / 2 + 6);
    }
}

void SeatRing::putSeat(const Seat& seat, const Picture& ground, int itsFace, Spot middle) {
    const auto [width, height] = seatPlate.size;
    // The face fills a square at the plate's left end, and the texts are centred in the rest.
    const double textMiddle = (face.width - 6) / 2., room = width - face.width - 14;
    auto& plate = people.make<Node>();
    plate.at(middle.x, middle.y);
    plate.touchable(false);
    putCentred(plate, ground.key, ground.size, {});
    putCentred(plate, numbered(face.key, itsFace), {height, height}, {(height - width) / 2, 0});
    putWords(plate, seat.name, {textMiddle, -14}, room, 18);
    putWords(plate, shownMoney(seat.deposit), {textMiddle, 12}, room, 20, 0xffe45c);
    if (seat.status == Presence::playedFor) plate.tone({.saturation = -1});
}

}  // namespace multiplayer
