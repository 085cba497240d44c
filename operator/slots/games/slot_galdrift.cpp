// This slot's own rules: three keys win the free games of a hero. Each hero has strips and rules of his own. After the
// last of these games, the player finds either the next hero, or the thief, who ends the free games.
#include "records/slots/games/slot_galdrift.h"

#include "operator/slots/SlotMachine.h"

namespace standin::slot_galdrift {
using namespace slots::galdrift;

constexpr double thiefsShare = 0.6;  // the share of searches after free games that find the thief

class Machine : public SlotMachine {
public:
    using SlotMachine::SlotMachine;

    std::vector<Name> outcomes() const override {
        return {"lose",      "win",      "win-assemble", "jorrelin",  "marrovex",
                "brandeval", "ivrendal", "more-games",   "two-heroes"};
    }

private:
    static const Hero& heroOf(const SlotSpin& spin) { return heroes[spin.terms.set - 1]; }

    void change(SlotSpin& spin, Random& random) const override {
        if (spin.game == 0) return;
        Json& data = spin.own["bonusdata"] = Json::object();
        switch (heroOf(spin).power) {
            case Power::shield:
                spin.terms.multiplier = random.oneOf(shieldTimes);
                break;
            case Power::star:
                data["multiplier_changed"] = random.chance(0.5);
                if (data["multiplier_changed"]) spin.next.multiplier = ++spin.terms.multiplier;
                spin.cells[flyingColumn - 1][flyingRow - 1] = wildSymbol;
                break;
            case Power::giant:
                spin.cells[giantColumn - 1].fill(wildSymbol);
                break;
            case Power::drums:
                strikeWilds(spin, random, data);
                break;
        }
    }

    void strikeWilds(SlotSpin& spin, Random& random, Json& data) const {
        data["wild_boolean"] = random.chance(0.6);
        if (!data["wild_boolean"]) return;
        for (int column = 0; column < spec.grid.columns; ++column)
            data["wildposition"][std::to_string(column + 1)] = std::vector<int>(std::size_t(spec.grid.rows));
        for (int strikes = 2 + random.below(3); strikes > 0; --strikes) {
            const int column = 1 + random.below(spec.grid.columns - 1), row = random.below(spec.grid.rows);
            spin.cells[column][row] = wildSymbol;
            data["wildposition"][std::to_string(column + 1)][std::size_t(row)] = 1;
        }
    }

    // Adds wins for lines that show the five figures, one in each column. Such a line can have no other win.
    void pay(SlotSpin& spin, const SlotBet& bet) const override {
        SlotMachine::pay(spin, bet);
        if (spin.game > 0) return;
        for (int line = 1; line <= bet.lines; ++line) {
            SlotWin win{.line = line, .symbol = symbolOf(figures[0]), .nameInReply = assembled};
            std::ranges::copy(shapeOf(spec, line), win.rows.begin());
            const auto meets = [&](Name figure) {
                for (int column = 0; column < spec.grid.columns; ++column)
                    if (spin.cells[column][win.rows[column] - 1] == symbolOf(figure)) return true;
                return false;
            };
            if (!std::ranges::all_of(figures, meets)) continue;
            std::fill_n(win.won.begin(), spec.grid.columns, 1);
            add(spin, win, assembledPays * bet.stake);
            spin.event = "win-assemble";
        }
    }

    // `memory` in the terms is the number of free games that the hero has left.
    void addFeatures(SlotSpin& spin, const SlotBet&, Random& random, Name) const override {
        const bool keys = count(spin, slots::scatter) >= 3;
        if (spin.game == 0) {
            if (!keys) return;
            spin.bonus = 1;
            spin.event = find(spin, random, random.oneOf(heroes));
            return;
        }
        if (keys) {
            spin.freeGames = moreGames;
            spin.event = "more-games";
        }
        spin.next.memory = spin.terms.memory - 1 + spin.freeGames;
        if (spin.next.memory > 0) return;
        spin.own["bonus"] = 1;
        if (random.chance(thiefsShare)) return search(spin, random, gessomir);
        find(spin, random, random.oneOf(heroes));
        spin.event = "two-heroes";
    }

    Name find(SlotSpin& spin, Random& random, const Hero& hero) const {
        spin.freeGames = heroGames;
        spin.next = {.set = std::size_t(&hero - heroes) + 1, .memory = heroGames};
        spin.own["bonusdata"]["bonusgame"] = hero.id;
        search(spin, random, hero);
        return hero.id;
    }

    // The player turns tiles until three show the found person. The others are on at most two tiles each.
    static void search(SlotSpin& spin, Random& random, const Face& found) {
        std::vector<Name> tiles;
        const auto maybe = [&](const Face& other) {
            if (other.id != found.id) tiles.insert(tiles.end(), std::size_t(random.below(alike)), other.id);
        };
        for (const Hero& hero : heroes) maybe(hero);
        maybe(gessomir);
        tiles.insert(tiles.end(), alike - 1, found.id);
        random.shuffle(tiles);
        tiles.push_back(found.id);
        Json& data = spin.own["bonusdata"];
        data["displaypick"] = tiles;
        data["number_of_pick"] = tiles.size();
        if (found.id == gessomir.id) data["bonusgame"] = "";
    }

    void finish(SlotDraw& draw, const SlotBet&, Random&) const override {
        Money won = draw.paid.amount;
        for (SlotSpin& spin : draw.free) {
            won += spin.amount;
            if (spin.own.contains("bonus")) spin.own["bonusdata"]["each_freegame_win"] = won;
        }
    }

    const int wildSymbol = symbolOf(slots::wild);
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }
}  // namespace standin::slot_galdrift
