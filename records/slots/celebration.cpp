/*
 * Chooses the title for a jackpot and lists the assets of the celebration. An award leads through
 * the table to a meter, and the meter to a title. Whatever finds no match falls back to the usual
 * title, so a new award from the server still gets a celebration.
 */
#include "records/slots/celebration.h"

#include "records/slots/jackpots.h"

#include <array>

namespace slots {

namespace {

struct Jackpot {
    Role               meter;
    Name               title;
    std::array<int, 3> awards;
};

// Lists with fewer than three awards are filled up with 0, which is why `meterOf` must refuse 0.
// Otherwise award 0 would count as the major jackpot.
constexpr Jackpot jackpots[] = {{Role::grand, "jackpot_grand", {11, 12, 13}},
                                {Role::major, "jackpot_major", {2, 5}},
                                {Role::minor, "jackpot_minor", {1, 4}},
                                {Role::mini, "jackpot_mini", {3, 6}}};

}  // namespace

std::optional<Role> meterOf(int award) {
    for (const Jackpot& jackpot : jackpots)
        if (award > 0 && std::ranges::count(jackpot.awards, award) > 0) return jackpot.meter;
    return {};
}

Name titleOf(Role meter) {
    const auto named = std::ranges::find(jackpots, meter, &Jackpot::meter);
    return named == std::end(jackpots) ? celebration.title.picture.key : named->title;
}

CashAwardSkin celebrationOf(const SlotSpec& spec, int award) {
    CashAwardSkin skin = celebration;
    // Changes a copy, and only the key, so all titles share one place and size.
    if (const auto meter = meterOf(award); meter && paysJackpot(spec, *meter)) skin.title.picture.key = titleOf(*meter);
    return skin;
}

// Without a frame, the heading decides. With one, the board is needed when the amount's middle
// lies below the frame: in a frame 350 high, an amount at 340 that is 40 high has its middle at
// 360.
bool hasTotalBoard(const TotalWinSpec& total) {
    if (total.frame.key.empty()) return bool(total.heading);
    return total.total.at.y + total.total.at.height / 2 > total.frame.height;
}

static void addPlace(AssetList& assets) {
    assets.add(celebration.backdrop);
    for (const Placed& placed : {celebration.rays, celebration.hero, celebration.companion}) assets.add(placed.picture);
    assets.add(Asset::clip, celebration.shower.prefix, celebration.shower.size);
}

static void addJackpot(AssetList& assets) {
    assets.add(Asset::font, celebration.amount.font);
    assets.add(celebration.plate.picture);
    assets.add(celebration.title.picture);
}

void addCelebration(AssetList& assets) {
    addPlace(assets);
    addJackpot(assets);
}

void addCelebration(AssetList& assets, const SlotSpec& spec) {
    addPlace(assets);
    assets.add(lineBoard);
    assets.add(winBoard);
    if (hasTotalBoard(spec.total)) assets.add(totalBoard);
    // The jackpot's font, plate and titles are needed only in games with `cash`.
    if (!spec.cash) return;
    addJackpot(assets);
    // Takes the usual title's size, because `celebrationOf` keeps that size when it swaps the key.
    for (const Meter& meter : spec.meters) assets.add(Asset::picture, titleOf(meter.role), celebration.title.picture.size);
}

}  // namespace slots
