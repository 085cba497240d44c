/*
 * Builds the script by which a roulette table is played and judged: the rounds with their bets and
 * expected gains, and the functions that read the outcome. Some of these read drawn nodes such as
 * the ball, the marker and the history, others read the server's JSON. The history on the stage
 * and the one in the reply are both written as "colour number " pairs, newest first in the reply,
 * so that the two can be compared. Several functions keep a reference to the wheel's spec, which
 * must therefore outlive the returned play.
 */
#include "engine/text/Text.h"
#include "tour/tables/Play.h"

#include <cmath>
#include <numbers>
#include <ranges>

namespace {

// The number of the pocket in which the ball lies, by the ball's place on the wheel. Empty while the ball isn't in a
// pocket.
std::string pocketOfBall(const TablePlayer& player, const tables::WheelSpec& wheel) {
    Node& stage = player.layer(tables::Layer::show);
    const Node* ring = player.find(stage, tables::pictureOf(wheel.ring));
    const Node* ball = player.find(stage, tables::pictureOf(wheel.ball));
    if (!ring || !ball) return "";
    const double x = ball->x() - ring->x(), y = ball->y() - ring->y();
    if (std::abs(std::hypot(x, y) - wheel.rest) > 1) return "";
    // The angle is 0 where x is 0 and y is negative, and grows towards positive x. Two extra turns
    // keep the value positive for the cast, and the modulo drops them again: with 37 pockets, a
    // ball a quarter turn ahead of the ring gives 2.25 * 37 = 83.25, so 83, and 83 % 37 is pocket
    // 9.
    const double turns = (std::atan2(x, -y) - ring->rotation().radians()) / (2 * std::numbers::pi) + 2;
    const auto pockets = wheel.pockets.size();
    return std::to_string(wheel.pockets[std::size_t(std::lround(turns * double(pockets))) % pockets]);
}

// The number on which the marker stands. If there are chips on this number, the marker stands on top of them.
std::string numberUnder(const TablePlayer& player, const tables::WheelSpec& wheel) {
    constexpr double foot = 19;
    const Node* marker = player.find(player.world.stage.root(), tables::pictureOf(wheel.marker));
    if (!marker) return "";
    const auto far = [&](const tables::BetArea* area) {
        // The anchor moved up by the height of the pile, to be compared with the marker's foot, 19
        // below its y.
        const double top = area->bet.anchor.y - area->bet.rise();
        return area->id.starts_with("single_") ? std::hypot(area->bet.anchor.x - marker->x(), top - marker->y() - foot)
                                               : 1e9;
    };
    // The nearest number wins, however far away it is. There must be at least one area, as `min`
    // can't take an empty range; `substr(7)` cuts off "single_".
    return std::ranges::min(player.areas().all(), {}, far)->id.substr(7);
}

std::string colourIn(const Json& game) {
    for (const char* colour : {"red", "black"})
        if (std::ranges::count(game.at("result").at("winlabel"), Json(colour)) > 0) return colour;
    return "green";
}

// Red and black alternate around the wheel, beginning after the zero.
std::string colourOn(const tables::WheelSpec& wheel, const Json& number) {
    const auto pocket = std::ranges::find(wheel.pockets, numberOf(number)) - wheel.pockets.begin();
    return pocket == 0 ? "green" : pocket % 2 == 1 ? "red" : "black";
}

constexpr std::size_t historyLength = 8;  // how many numbers every table's history shows

// The latest numbers, each with the colour of its panel or of its digits.
std::string latestNumbers(const TablePlayer& player) {
    const Node& history = player.layer(tables::Layer::history);
    std::vector<std::string> colours, numbers;
    eachVisible<Text>(history, [&](const Text& number) {
        const auto ink = std::uint32_t(number.style().colour);
        // From 0xc00000 on, the red part of the colour is at least 0xc0.
        colours.emplace_back(ink == 0 ? "black" : ink >= 0xc00000 ? "red" : "green");
        numbers.push_back(number.text());
    });
    // Here the colour comes from pictures and not from the digits. With fewer pictures than
    // numbers, `colours.at` below throws.
    if (std::holds_alternative<tables::PocketRowSpec>(player.spec.history))
        colours = player.picturesIn(history, {"green", "red", "black"});
    std::string seen;
    for (std::size_t i = 0; i < std::min(historyLength, numbers.size()); ++i)
        seen += colours.at(i) + " " + numbers[i] + " ";
    return seen;
}

tables::Bets paysOnWheel(const Json& game) {
    const Json& result = game.at("result");
    tables::Bets pays;
    // Refunded bets are listed with 0 first, so that a win on the same area overwrites the 0.
    for (const auto& [id, amount] : field(result, "refunds").items()) pays[id] = 0;
    for (const auto& [id, amount] : result.at("winchipstake_display").items()) pays[id] = amount;
    return pays;
}

}  // namespace

TablePlay playOf(const tables::TableSpec&, const tables::WheelSpec& wheel) {
    const Money numbers = Money(wheel.pockets.size()) - 1;
    // What a winning bet brings back, stake included. With 37 pockets the first round returns
    // 90'000 + 9'000 + 9'000 for the numbers, 4'500 for the column and 1'000 for "even"; less the
    // 22 chips of 500 staked, the gain is 102'500.
    const auto back = [&](int chips, int covered) { return chips * 500 * numbers / covered; };
    return {
        .rounds =
            {{"win",
              {{"single_8", 5}, {"corner_4", 2}, {"split_h_5"}, {"column_2", 3}, {"single_0"}, {"odd", 9}, {"even"}},
              "8",
              back(5, 1) + back(2, 4) + back(1, 2) + 4'500 + 1'000 - 11'000,
              true},
             {"loss", {{"single_8", 3}, {"even", 2}}, "5", -2'500},
             {"zero", {{"red"}, {"single_5"}}, "0", wheel.halfBackOnZero ? -750 : -1'000}},
        .onStage = [&wheel](const TablePlayer& player) { return pocketOfBall(player, wheel); },
        .latestInHistory = latestNumbers,
        .result = [](const Json& game) { return game.at("result").at("winnumber").dump(); },
        .winners = [](const Json& game) { return game.at("result").at("winlabel"); },
        .pays = paysOnWheel,
        .marks = [&wheel](const TablePlayer& player) { return numberUnder(player, wheel); },
        .remembered =
            [&wheel](const Json& game) {
                std::string past;
                // `past` is empty only for the first number, whose colour is taken from the result
                // if the reply has one. The others get theirs from the wheel.
                for (const Json& number : game.at("lastresult") | std::views::take(historyLength))
                    past += (past.empty() && game.contains("result") ? colourIn(game) : colourOn(wheel, number)) + " " +
                            textOf(number) + " ";
                return past;
            },
        .calls =
            [](const Json& game) {
                std::vector<std::string> calls{"sound " + textOf(game.at("result").at("winnumber"))};
                // The order of this list is the order of the calls: 5 with the labels "odd" and
                // "red" gives "sound 5", "sound red", "sound odd".
                for (const char* label : {"red", "black", "odd", "even"})
                    if (std::ranges::count(game.at("result").at("winlabel"), Json(label)) > 0)
                        calls.push_back(std::string("sound ") + label);
                return calls;
            },
    };
}
