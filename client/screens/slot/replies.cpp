#include "client/screens/slot/replies.h"

#include <algorithm>

namespace slots {
namespace {

constexpr int columns = 5, rows = 3;
constexpr int itemAward = 20;

bool isOk(const Json& reply) { return textOf(field(reply, "status")) == "ok"; }

std::vector<Ring> ringsOf(const Json& strips) {
    std::vector<Ring> rings;
    for (int column = 1; column <= columns; ++column) {
        std::vector<std::string> codes;
        for (const Json& code : field(strips, std::to_string(column))) codes.push_back(textOf(code));
        if (codes.empty()) return {};
        rings.push_back(std::make_shared<const std::vector<std::string>>(std::move(codes)));
    }
    return rings;
}

// Of each column's three indexes only the first says anything: the others follow it on the ring.
std::vector<Column> windowOf(const Json& display, const std::vector<Ring>& rings) {
    std::vector<Column> window;
    for (const Ring& ring : rings) {
        const Json& indexes = field(display, std::to_string(window.size() + 1));
        const Money first = indexes.is_array() && !indexes.empty() ? numberOf(indexes[0], -1) : -1;
        if (first < 0) return {};
        window.push_back({ring, int(first % Money(ring->size()))});
    }
    return window;
}

std::optional<Win> winOf(const Json& entry, const SlotSpec& spec) {
    const Money line = numberOf(field(entry, "paylinenumber"), -1);
    const Json &position = field(entry, "paylineposition"), &pattern = field(entry, "paylinepattern");
    if (line < 0 || line > spec.lines.count || !position.is_array() || !pattern.is_array()) return {};

    Win win{int(line), {}, numberOf(field(entry, "paylineamt")), textOf(field(entry, "paylinesymbol"))};
    const int reached = int(std::min({position.size(), pattern.size(), std::size_t(columns)}));
    for (int column = 1; column <= reached; ++column) {
        if (numberOf(pattern[std::size_t(column - 1)]) != 1) continue;
        const Money row = numberOf(position[std::size_t(column - 1)]);
        if (row < 1 || row > rows) return {};
        win.cells.push_back({column, int(row)});
    }
    return win;
}

// What a paid draw and a free game have in common.
std::optional<DrawResult> resultOf(const Json& spin, const SlotSpec& spec, const std::vector<Ring>& rings) {
    DrawResult result{.window = windowOf(field(spin, "reelsdisplay"), rings), .wins = {}};
    if (result.window.empty()) return {};

    // The money is settled: a list that is shorter than announced is shown as it is.
    const Money told = numberOf(field(spin, "totalwinpaylines"));
    for (const Json& entry : field(spin, "paylinedata")) {
        if (Money(result.wins.size()) >= told) break;
        auto win = winOf(entry, spec);
        if (!win) return {};
        result.wins.push_back(std::move(*win));
    }
    result.amount = numberOf(field(spin, "winamount"));
    result.freeSpins = int(std::clamp<Money>(numberOf(field(spin, "freespin")), 0, 10'000));
    return result;
}

Award awardOf(const Json& jackpot, bool cash) {
    const Money kind = numberOf(field(jackpot, "awards"));
    if (kind <= 0 || (kind != itemAward && !cash)) return {};
    return {kind == itemAward ? Award::item : Award::cash, numberOf(field(jackpot, "amount"))};
}

std::optional<DrawResult> drawOf(const Json& reply, const SlotSpec& spec, const Table& table) {
    const Json& game = field(reply, "game");
    auto draw = resultOf(game, spec, table.reels.at("normal"));
    if (!draw) return {};
    if (draw->freeSpins > 0) {
        for (const Json& entry : field(game, "freespindata")) {
            auto free = resultOf(entry, spec, table.reels.at("freespin"));
            if (!free) return {};
            draw->freeGames.push_back(std::move(*free));
        }
    }
    draw->freeTotal = numberOf(field(game, "freespintotalamount"));
    draw->multiplier = int(numberOf(field(game, "bonusdata", "multiplier")));
    draw->award = awardOf(field(reply, "jackpot"), spec.cash);
    draw->matchId = field(game, "matchid");
    draw->bonusId = field(game, "bonusid");
    return draw;
}

}  // namespace

std::optional<Table> decodeTable(const Json& reply, const SlotSpec& spec) {
    const Json& game = field(reply, "game");
    Table table;
    for (const Json& stake : field(game, "stakes"))
        if (numberOf(stake) > 0) table.stakes.push_back(numberOf(stake));
    for (const char* set : {"normal", "freespin"}) table.reels[set] = ringsOf(field(game, "reels", set));
    table.window = windowOf(field(game, "reelsdisplay"), table.reels["normal"]);
    if (table.stakes.empty() || table.window.empty() || table.reels["freespin"].empty()) return {};

    const auto first = std::ranges::find(table.stakes, numberOf(field(game, "dfstake")));
    if (first != table.stakes.end()) table.stake = std::size_t(first - table.stakes.begin());
    table.lines = int(std::clamp<Money>(numberOf(field(game, "dfpayline"), 1), 1, spec.lines.count));
    return table;
}

DrawReply decodeDraw(const Json& reply, const SlotSpec& spec, const Table& table) {
    DrawReply decoded;
    const Json& balance = field(reply, "user", "pointa");
    if (balance.is_number()) decoded.balance = numberOf(balance);
    if (isOk(reply)) decoded.draw = drawOf(reply, spec, table);
    return decoded;
}

}  // namespace slots
