/*
 * Adapts single-player records to tables on the server's clock. rowsOf turns positions on the
 * cloth into area rows whose pictures and chips are placed relative to each box. shareCards
 * overwrites parts of a finished card table in place, so it must run after the game's own record
 * is built and before a table's own changes.
 */
#include "records/tables/usualShared.h"

#include "records/skins/styles.h"

namespace tables {

std::vector<AreaRow> rowsOf(std::initializer_list<ChipField> all) {
    constexpr double half = ChipStyle{}.size / 2;
    std::vector<AreaRow> rows;
    // The names are bound by position, so they must keep the order of ChipField's members.
    // Swapping two areas would still compile.
    for (const auto& [id, dark, box, field, anchor, zone, own, others] : all) {
        const int  width = int(field.width), height = int(field.height);
        // The offset from the touch box to the printed field. Both panels need it, as the box may
        // be larger than the field.
        const Spot by{field.x - box.x, field.y - box.y};
        // The anchor comes in as a middle point on the cloth. Taking off half a chip and the box's
        // corner gives the chip's own corner within the box.
        rows.push_back({.ids = {std::string(id)}, .box = box, .style = {.win = {}, .winAmount = {0, 17.5}},
                        .field = field, .anchor = Spot{anchor.x - half - box.x, anchor.y - half - box.y},
                        .dark = {{dark, width, height}, by}, .light = {{"#_light", width, height}, by},
                        .zone = zone, .totals = {.own = own, .others = others}});
    }
    return rows;
}

void shareCards(TableSpec& table, Name green, Name youWin, Name applause) {
    using enum StepAct;
    using enum Layer;
    const Picture face{green, Media::Game, {190, 70}};
    // The confirm button is 5 units taller than the others, so it begins 2 higher to keep their
    // middles level.
    table.bar.buttons = {{.act = ButtonAct::rebet, .label = "rebet", .style = styles::BLUE_BUTTON, .box = {493, 570, 130, 65}},
                         {.act = ButtonAct::clear, .label = "clear", .style = styles::RED_BUTTON, .box = {631, 570, 125, 65}},
                         {.act = ButtonAct::commit, .label = "confirm", .style = styles::DEAL_BUTTON, .box = {764, 568, 190, 70},
                          .off = face, .on = face}};
    table.bar.largeLabels = table.bar.rebetClicks = true;
    table.bar.oddChip = {};
    // Keeps only the page count, plus one; the rest of the guide returns to its defaults. A second
    // call would add another page.
    table.guide = {.pages = table.guide.pages + 1};

    // The table must already hold a CardSpec here and a RoadSpec below, or std::get throws.
    // Members not named here keep the game's values.
    auto& cards = std::get<CardSpec>(table.show);
    cards.showsShoe = cards.redeals = false;
    cards.dealsAfterBets = true;
    cards.squeeze = {.first = 8, .third = 5};
    std::get<RoadSpec>(table.history).list = "lastresult";

    // Each step: its act, the seconds to wait after it, the kinds of rounds that have the step, and a sound.
    table.settlement = {
        {raiseChips},
        {showWinners, 0.2},
        {updateHistory},
        {play, 0, won, youWin},
        {play, 0, won, applause},
        {removeLostChips, 1.2},
        {pause, 0.5, nobodyPaid},
        {addWinChips, 4.9, somebodyPaid},
        {collectChips},
        {play, 0, refund | both, "move_chip"},
        {pause, 1.2},
        {showWin},
        {pause, 1, paid},
        {countWin, 0.2, paid},
        {lowerChips},
        {resetTable},
        {removeCards, 1.7},
        {resetGame},
    };
    table.chipStyle = {.winBox = {180, 680}, .holdTakesBack = false, .amountColour = amountYellow, .showsStake = false,
                       .splitsWithTakeBack = true};
    table.winMark = {.dim = 0.6, .uncovers = true};
    // While paying, `show` comes before `areas`, the reverse of the other two orders.
    table.layers = {.atRest = {marks, rings, areas, show, history, tray, bar, veil, notice, header},
                    .showing = {marks, rings, areas, show, history, tray, bar, header},
                    .paying = {marks, rings, show, areas, history, tray, bar, header}};
}

}  // namespace tables
