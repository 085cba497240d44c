// This slot's own rules: a paid spin may start a storm. The window then shows three or more weather symbols, the signs,
// and each sign rolls three small reels of its own.
#include "records/slots/games/slot_tavrenic.h"

#include "operator/slots/FeverMachine.h"
#include "operator/slots/wire.h"

#include <algorithm>
#include <numeric>

namespace standin::slot_tavrenic {
namespace tavrenic = slots::tavrenic;

constexpr double stormShare = 0.005;  // the share of all paid spins that start a storm
constexpr double againShare = 0.15;   // the share of storms in which the signs roll twice
// The share of cells without the symbol that change to it in each spin of a fever.
constexpr double newCellShare = 0.35;
// Of fifty rolls, how many end on each row of rewards, and how many on none.
constexpr int usualRows[] = {1, 3, 5, 8, 12, 2}, blanks = 19;

// A code with S gets three places on the strip of the column whose sign it is, and none elsewhere.
static int copies(const slots::SlotSpec& spec, Name code, StripPlace place) {
    if (code[0] == 'S') return code == tavrenic::signs[place.column].code ? 3 : 0;
    return moreCopies(spec, code, place);
}

// `stop` places the signs and leaves the storm flag in `spin.bonus`. `addFeatures` reads it and
// calls `rollAll`, which uses `roll` for each sign and `addFever` for each roll of three equal
// fever symbols. The money from both gathers in `spin.bonusAmount`.
class Machine : public FeverMachine {
public:
    explicit Machine(const slots::SlotSpec& spec) : FeverMachine(spec, tavrenic::fever, copies) {}

    std::vector<Name> outcomes() const override {
        return {"lose", "win", "storm", "storm-again", "fever", "full-fever"};
    }

private:
    void stop(SlotSpin& spin, Random& random, Name wanted) const override {
        CellMachine::stop(spin, random, wanted);
        // Apart from lose and win, every wanted outcome needs a storm, so asking for a fever
        // forces one too.
        const bool storm = wanted.empty() ? random.chance(stormShare) : wanted != "lose" && wanted != "win";
        std::vector<int> columns(tavrenic::signCount);
        std::iota(columns.begin(), columns.end(), 0);
        random.shuffle(columns);
        // A storm has three to five signs. Other spins get two at most, so that they don't look
        // like a storm.
        const int signs = storm ? 3 + random.below(3) : random.below(3);
        for (int i = 0; i < tavrenic::signCount; ++i) {
            auto& column = spin.landed[columns[i]];
            const int sign = symbolOf(tavrenic::signs[columns[i]].code);
            // The usual stop may have landed signs already. They give way to plain symbols, so
            // that only the sign set below counts.
            for (int row = 0; row < spec.grid.rows; ++row)
                if (column[row] == sign) column[row] = drawPlainSymbol(random);
            if (i < signs) column[random.below(spec.grid.rows)] = sign;
        }
        spin.bonus = storm;
    }

    void addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const override {
        if (spin.bonus == 0) return;
        Json types, pattern;
        for (int column = 0; column < spec.grid.columns; ++column) {
            const Name sign = tavrenic::signs[column].code;
            Json& rows = pattern.emplace_back();
            for (int row = 0; row < spec.grid.rows; ++row) {
                // The types are gathered column by column, so the signs roll from left to right,
                // not in the shuffled order of `stop`.
                rows.push_back(int(spin.landed[column][row] == symbolOf(sign)));
                if (rows.back() == 1) types.push_back(sign);
            }
        }
        spin.own["bonusdata"]["bonusgame_type"] = types;
        // If no roll wins money, the whole storm is rolled anew, so a storm always pays. `rollAll`
        // clears its lists and the amount first.
        do rollAll(spin, bet, random, wanted);
        while (spin.bonusAmount == 0);

        Json& wins = spin.own["paylinedata"] = winsJson(spec, spin.wins);
        // This extra entry shows the signs and pays nothing, but it is counted below: two winning
        // lines give a total of 3.
        wins.push_back({{"paylinenumber", 0},
                        {"paylineposition", Json::array()},
                        {"paylinepattern", pattern},
                        {"paylineamt", 0},
                        {"paylinesymbol", ""}});
        spin.own["totalwinpaylines"] = wins.size();
    }

    void rollAll(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const {
        Json& data = spin.own["bonusdata"];
        data["bonusgame_data"] = data["allsameaward"] = data["allsameaward_symbol"] = Json::array();
        spin.bonusAmount = 0;
        const int passes = 1 + random.chance(againShare);
        for (int pass = 0; pass < passes; ++pass) {
            Json& rolls = data["bonusgame_data"].emplace_back();
            for (const Json& type : data["bonusgame_type"]) {
                const auto sign = std::ranges::find(tavrenic::signs, type.get<std::string>(), &tavrenic::Weather::code);
                rolls.push_back(roll(int(sign - tavrenic::signs), bet, random));
                const Json& result = rolls.back()["result"];
                spin.bonusAmount += result["winamt"].get<Money>();
                if (result["allsame"] == 1) addFever(spin, result["winunit"], bet, random, wanted);
            }
        }
        const bool fever = !data["allsameaward"].empty();
        // A fever hides a second pass in the event, and `full-fever` is reported only if it was
        // asked for.
        spin.event = !fever ? passes > 1 ? "storm-again" : "storm" : wanted == "full-fever" ? wanted : "fever";
    }

    // Draws a row of rewards, and sets the sign's three reels to show it.
    Json roll(int sign, const SlotBet& bet, Random& random) const {
        const auto rewards = tavrenic::rewardedBy(sign);
        // Each row takes its share off `luck` until the rest fits. With 10, the shares 1, 3 and 5
        // leave 1, which is below 8, so the row with index 3 wins. From 31 on, the roll is a
        // blank.
        int luck = random.below(std::accumulate(std::begin(usualRows), std::end(usualRows), blanks)), row = 0;
        while (row < tavrenic::rewardRows && luck >= usualRows[row]) luck -= usualRows[row++];

        Json images = rewards, reels,
             result{{"winamt", 0}, {"wildchg", ""}, {"payrow", 0}, {"allsame", 0}, {"winunit", ""}};
        for (const Name code : tavrenic::feverSymbols) images.push_back(code);
        if (row < std::ssize(rewards)) {
            const Name code = rewards[row];
            reels = {code, code, code};
            result.update({{"winamt", tavrenic::rewards[row] * bet.total()}, {"payrow", row + 1}});
            // The sign's first reward also acts as a wild. In half of the wins on later rows it
            // replaces one of the three symbols, and `wildchg` names the symbol it stands for.
            if (row > 0 && random.below(2) == 0) {
                reels[random.below(3)] = rewards[0];
                result["wildchg"] = code;
            }
        } else if (row < tavrenic::rewardRows) {
            const Name code = random.oneOf(tavrenic::feverSymbols);
            reels = {code, code, code};
            result.update({{"payrow", row + 1}, {"allsame", 1}, {"winunit", code}});
        } else {
            // A blank must not look like a win. The first two reels may match but the third comes
            // from another entry, and the first reward stays out because it acts as a wild. This
            // needs at least four rewards.
            std::vector<Name> others(rewards.begin() + 1, rewards.end());
            random.shuffle(others);
            reels = {others[0], others[random.below(2)], others[2]};
        }
        return {{"bonus_imagedata", images}, {"bonusreels", reels}, {"result", result}};
    }

    void addFever(SlotSpin& spin, const std::string& won, const SlotBet& bet, Random& random, Name wanted) const {
        // The second character of the code counts from 1, so a 3 there gives index 2.
        const Name code = tavrenic::symbolOfFever(won[1] - '1');
        const int symbol = symbolOf(code);
        SlotCells cells;
        for (auto& column : cells) column.fill(-1);  // the fever begins without any cell of the symbol
        Json fever{{"bonussymbol", code}};
        // With a share of 1, all missing cells change at once, which fills the window.
        const Money amount = playOn(fever, cells, symbol, wanted == "full-fever" ? 1 : newCellShare, bet, random);
        Json& data = spin.own["bonusdata"];
        data["allsameaward"].push_back({{"winamt", amount}, {"bonusdata", fever}});
        data["allsameaward_symbol"].push_back(code);
        spin.bonusAmount += amount;
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }
}  // namespace standin::slot_tavrenic
