#include "tour/tables/Play.h"

#include <cmath>
#include <numbers>

namespace {

// By where the ball lies on the ring; nothing while it isn't in a pocket.
std::string pocketOfBall(const TablePlayer& player, const tables::WheelSpec& wheel) {
    Node& stage = player.layer(tables::Layer::stage);
    const Node* ring = player.find(stage, tables::pictureOf(wheel.ring));
    const Node* ball = player.find(stage, tables::pictureOf(wheel.ball));
    if (!ring || !ball) return "";
    const double x = ball->x() - ring->x(), y = ball->y() - ring->y();
    if (std::abs(std::hypot(x, y) - wheel.rest) > 1) return "";
    const double turns = (std::atan2(x, -y) - ring->rotation()) / (2 * std::numbers::pi) + 2;
    const auto pockets = wheel.pockets.size();
    return std::to_string(wheel.pockets[std::size_t(std::lround(turns * double(pockets))) % pockets]);
}

tables::Bets paysOnWheel(const Json& game) {
    const Json& result = game.at("result");
    tables::Bets pays;
    for (const auto& [id, amount] : field(result, "refunds").items()) pays[id] = 0;
    for (const auto& [id, amount] : result.at("winchipstake_display").items()) pays[id] = amount;
    return pays;
}

}  // namespace

TablePlay playOf(const tables::TableSpec&, const tables::WheelSpec& wheel) {
    const Money numbers = Money(wheel.pockets.size()) - 1;
    const auto back = [&](int chips, int covered) { return chips * 500 * numbers / covered; };
    return {
        .rounds =
            {{"win",
              {{"single_8", 5}, {"corner_4", 2}, {"split_h_5"}, {"column_2", 3}, {"single_0"}, {"odd", 9}, {"even"}},
              "8",
              back(5, 1) + back(2, 4) + back(1, 2) + 4'500 + 1'000 - 11'000,
              true},
             {"loss", {{"single_8", 3}, {"even", 2}}, "lose", -2'500},
             {"zero", {{"red"}, {"single_5"}}, "0", wheel.halfBackOnZero ? -750 : -1'000}},
        .onStage = [&wheel](const TablePlayer& player) { return pocketOfBall(player, wheel); },
        .newestInHistory =
            [](const TablePlayer& player) { return player.textsIn(player.layer(tables::Layer::history)).front(); },
        .result = [](const Json& game) { return game.at("result").at("winnumber").dump(); },
        .winners = [](const Json& game) { return game.at("result").at("winlabel"); },
        .pays = paysOnWheel,
    };
}
