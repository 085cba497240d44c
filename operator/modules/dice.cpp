// The dice tables: sic bo and its variants, sedie, fan tan, belangkai; and sedie at a shared table.
//
// Outcomes that tests can order with a `Script`: the faces ("1 2 4", "W R R W", "3"), "win" or "lose" (as the bets
// allow), or "item" (the player wins an item as well).
#include "operator/betsAndItems.h"
#include "operator/SharedTable.h"
#include "records/tables/TableSpec.h"
#include "rules/dice/bets.h"

#include <algorithm>

namespace standin {
namespace {
using rules::dice::Throw;

// Joins a table's spec with the list of its possible throws. A draw picks one throw from that list
// with throwFor, and paidBack, winners and onTheWire then work out everything else from the throw.
// The single-player actions build a table for each call, while CoinShaker keeps one.
class DiceTable {
public:
    static constexpr Money maxbet = 50'000;  // on one area

    explicit DiceTable(const tables::TableSpec& spec)
        : spec(spec),
          dice(std::get<tables::DiceSpec>(spec.show)),
          throws(rules::dice::allThrows(dice.pieces, int(dice.faces.size()))) {}

    // Gives nothing for an unknown id and for a table that isn't played with dice, so the std::get
    // in the constructor can't throw here.
    static std::optional<DiceTable> of(const Json& fields) {
        const auto* spec = tables::findAlone(fields.at("gameid").get<std::string>());
        if (!spec || !std::holds_alternative<tables::DiceSpec>(spec->show)) return std::nullopt;
        return DiceTable(*spec);
    }

    // The keys are the table's own areas, so the map tells readBets both which areas exist and how
    // much each may take.
    Bets limits() const {
        Bets most;
        for (const auto& area : areasOf(spec)) most[area] = maxbet;
        return most;
    }

    // The amount paid back for each bet, including the stake; for a push, only the stake.
    static Bets paidBack(const Bets& bets, const Throw& thrown) {
        // Only areas that get money back are entered. With 100 on single_3 and a throw of 3 3 3,
        // the win of 300 and the stake make 400. A lost bet or a stake of zero leaves no entry,
        // and throwFor relies on that: an empty map means the player lost.
        Bets back;
        for (const auto& [area, stake] : bets)
            if (const auto odds = rules::dice::winningOdds(area, thrown); odds && stake > 0)
                back[area] = stake + odds->winOn(stake);
        return back;
    }

    // All areas that win, whether there are bets on them or not.
    std::vector<std::string> winners(const Throw& thrown) const {
        // Areas without odds and areas whose odds are zero both drop out, so a push gets its stake
        // back from paidBack but isn't listed as a winner.
        auto areas = areasOf(spec);
        std::erase_if(areas, [&](const std::string& area) {
            return rules::dice::winningOdds(area, thrown).value_or(rules::dice::Odds{}).hundredths == 0;
        });
        return areas;
    }

    // Returns nothing if the outcome is impossible with these bets.
    std::optional<Throw> throwFor(const std::string& outcome, const Bets& bets, Random& random) const {
        // Starts from all throws and strikes out those that don't fit the order. Faces must match
        // in their order too, as in "5 2 5". "win" fits a throw that pays anything back, even less
        // than was staked. Without bets every throw counts as "lose" and none as "win", so
        // ordering a win then leaves nothing.
        auto fitting = throws;
        std::erase_if(fitting, [&](const Throw& thrown) {
            const bool any = outcome.empty() || outcome == "item";
            return !any && outcome != words(thrown) && outcome != (paidBack(bets, thrown).empty() ? "lose" : "win");
        });
        if (fitting.empty()) return std::nullopt;
        return random.oneOf(fitting);
    }

    // The faces for a reply: numbers are sent as numbers, and a single face without a list.
    Json onTheWire(const Throw& thrown) const {
        // The face "3" becomes the number 3, while "W" stays text. A game with one piece sends 2
        // rather than [2].
        Json faces = Json::array();
        for (const int face : thrown)
            faces.push_back(nameOf(face) == std::to_string(face) ? Json(face) : Json(nameOf(face)));
        return faces.size() == 1 ? faces.front() : faces;
    }

    std::string words(const Throw& thrown) const {
        std::string text;
        // The faces are joined by single spaces, as in "W R W W". Scripts are compared with this
        // text and CoinShaker keeps its history in it, so changing the format changes both.
        for (const int face : thrown) text += (text.empty() ? "" : " ") + nameOf(face);
        return text;
    }

    // These two are references, so the spec must outlive the table. The members are initialised in
    // this order, and throws is computed from dice, so dice must stay above it.
    const tables::TableSpec& spec;
    const tables::DiceSpec& dice;
    const std::vector<Throw> throws;

private:
    // Faces count from 1: face 1 is the first name in the list.
    std::string nameOf(int face) const { return std::string(dice.faces[std::size_t(face - 1)]); }
};

Json initDice(Player& player, const Json& fields, Context& context) {
    const auto table = DiceTable::of(fields);
    if (!table) return refused("unknow_gameid");
    auto& memory = player.tableMemories[std::string(table->spec.id)];
    // A player's first visit fills the history with random throws. Later visits find it full and
    // add nothing, so entering again shows the same results.
    while (memory.results.size() < TableMemory::remembered)
        memory.results.push_back(table->onTheWire(context.random.oneOf(table->throws)));
    Json initial = {{"lastmatch", memory.results}};
    if (!memory.lastBets.empty()) initial["rebets"] = memory.lastBets;
    return {{"game",
             {{"stakes", chipValues}, {"dfstake", firstChip}, {"maxbet", DiceTable::maxbet}, {"initial", initial}}}};
}

// Plays one round for a single player. Each refusal comes before takeBet, so a refused draw moves
// no money and leaves the remembered bets and results alone.
Json drawDice(Player& player, const Json& fields, Context& context) {
    const auto table = DiceTable::of(fields);
    if (!table) return refused("unknow_gameid");
    const auto [bets, staked, error] = readBets(fields.at("betstakes"), table->limits(), context);
    if (!error.empty()) return refused(error);
    const auto thrown = table->throwFor(context.outcome, bets, context.random);
    if (!thrown) return refused("invalid_params");

    // The whole stake is taken below, so what is paid must contain the stakes of the winning bets.
    // With 200 staked and 400 paid back, the balance rises by 200.
    const Bets back = DiceTable::paidBack(bets, *thrown);
    const Money won = tables::sumOf(back);
    takeBet(context, table->spec.id, staked);
    payWin(context, table->spec.id, won);
    // Remembering comes before the reply is built, so that lastmatch already contains this throw
    // and the next initDice can offer these bets as rebets.
    auto& memory = player.tableMemories[std::string(table->spec.id)];
    memory.remember(bets, table->onTheWire(*thrown));

    const Json result{{table->dice.resultKey, table->onTheWire(*thrown)},
                      {"winlabel", table->winners(*thrown)},
                      {"winstakes", mapOf(back)},
                      {"winamt", won}};
    return {{"game", {{"betstakes", mapOf(bets)}, {"lastmatch", memory.results}, {"result", result}}},
            {"jackpot", itemOrNothing(context)}};
}

// Deals for a shared table: one throw per round counts for everybody, and each player's reply is
// worked out from it afterwards. The history belongs to the dealer and not to a player, so it is
// the same for all who sit there.
class CoinShaker : public Dealer {
public:
    CoinShaker(const tables::TableSpec& spec, Random& random) : table(spec) {
        while (history.size() < remembered) history.push_back(table.words(random.oneOf(table.throws)));
    }

    std::vector<std::string> areas() const override { return areasOf(table.spec); }
    Json opening(const TableLimits&) const override { return {{"lastresult", history}}; }

    Draw draw(const std::string& outcome, const Bets& bets, Random& random) override {
        // An outcome that these bets rule out falls back to any throw, where drawDice would
        // refuse. The argument of value_or is evaluated in any case, so a round uses up this
        // random pick even if throwFor has found a throw.
        const Throw thrown = table.throwFor(outcome, bets, random).value_or(random.oneOf(table.throws));
        // Adding one in front and dropping one at the back keeps the length that the constructor
        // filled up to.
        history.push_front(table.words(thrown));
        history.pop_back();

        Json game{{"lastresult", history},
                  {"result", {{table.dice.resultKey, table.onTheWire(thrown)}, {"winlabel", table.winners(thrown)}}}};
        // Spreads the coins around a circle, in degrees. Four coins are 90 apart, each shifted by
        // less than 22, so neighbours stay at least 69 apart. From a base of 350, the second coin
        // with a shift of 5 comes to 445, which wraps to 85.
        const int base = random.below(360), apart = 360 / int(thrown.size());
        for (int coin = 0; coin < int(thrown.size()); ++coin)
            game["coordinate"].push_back((base + coin * apart + random.below(apart / 4)) % 360);

        // The lambdas are called after draw() has returned, so they hold copies of the throw and
        // the reply, not references.
        const auto shareOf = [thrown](const Bets& staked) {
            const Bets back = DiceTable::paidBack(staked, thrown);
            return Json{{"winamt", tables::sumOf(back)}, {"winstakes", mapOf(back)}};
        };
        // Each call starts from a fresh copy of the common reply, so one player's winnings can't
        // end up in another's.
        const auto describe = [game, shareOf](const Bets& own, const Bets& others) {
            Json reply = game;
            reply["result"].update(shareOf(own));
            reply["result"]["winother"] = shareOf(others);
            return reply;
        };
        return {[thrown](const Bets& staked) { return tables::sumOf(DiceTable::paidBack(staked, thrown)); }, describe};
    }

private:
    static constexpr std::size_t remembered = 40;

    const DiceTable table;
    std::deque<std::string> history;  // the newest first
};
}  // namespace

Module diceModule() {
    Module actions;
    // The factory keeps the pointer to the spec, and each shaker it makes refers to that spec for
    // as long as it lives.
    for (const auto* spec : tables::allWith<tables::DiceSpec>(tables::allShared()))
        addShared(actions, spec->module, spec->clock->game, spec->id,
                  [spec](Random& random) { return std::make_unique<CoinShaker>(*spec, random); });
    // All these tables share two functions, which find their table again through the gameid; only
    // the names of the actions come from the spec.
    for (const auto* spec : tables::allWith<tables::DiceSpec>()) {
        actions.push_back({spec->module, spec->init, initFields, initDice});
        actions.push_back(
            {spec->module, spec->draw, {{"gameid", Field::text}, {"betstakes", Field::object}}, drawDice});
    }
    return actions;
}
}  // namespace standin
