/*
 * Plays slot draws from strips of symbols and a pay table. A draw is a paid spin followed by its
 * free games; each spin stops the reels, lets wilds spread, pays lines and scatters, and then adds
 * features. Games change single steps by overriding them, and each spin hands the conditions of
 * the next free game on through `next`. Demanded outcomes are found by drawing again until one
 * fits. At the end, each game's machine is built once and then shared.
 */
#include "operator/slots/SlotMachine.h"

#include "records/slots/payTable.h"

#include <algorithm>
#include <cassert>
#include <map>
#include <mutex>

namespace standin {
namespace {
// Bounds the search for a demanded outcome, so that a very rare one yields no draw instead of an
// endless loop.
constexpr int mostTries = 200'000;

// Whether a draw has the outcome that a test demands. Free games may win further ones only if the test demands
// that, so that they end soon.
bool hasOutcome(const SlotDraw& draw, Name wanted) {
    const auto inFree = [&](auto holds) { return std::ranges::count_if(draw.free, holds); };
    // The number of free games that win something further or carry an event.
    const auto again = inFree([](const SlotSpin& spin) { return !spin.plain(); });
    if (wanted == "lose") return draw.paid.plain() && draw.paid.wins.empty();
    if (wanted == "win") return draw.paid.plain() && draw.paid.amount > 0;
    if (wanted == "freegames") return !draw.free.empty() && again == 0;
    if (wanted == "bonus") return draw.paid.bonus > 0 && again == 0;
    if (draw.paid.event == wanted) return again == 0;
    // From here on, the outcome must lie in the free games, and exactly one of them may be
    // special.
    if (again != 1) return false;
    // If the paid spin has won 10 free games and 20 were played, the free games have won the rest.
    if (wanted == "retrigger") return std::ssize(draw.free) > draw.paid.freeGames;
    if (wanted == "bonus-in-free") return inFree([](const SlotSpin& spin) { return spin.bonus > 0; }) > 0;
    return inFree([&](const SlotSpin& spin) { return spin.event == wanted; }) > 0;
}
}  // namespace

Money SlotSpin::total() const {
    Money sum = amount + bonusAmount;
    for (const SlotSpin& respin : respins) sum += respin.total();
    return sum;
}

Money SlotDraw::freeAmount() const {
    Money sum = 0;
    for (const SlotSpin& spin : free) sum += spin.total();
    return sum;
}

SlotMachine::SlotMachine(const slots::SlotSpec& spec, const Copies& copies)
    : spec(spec), sets(stripsOf(spec, copies)), scatter(symbolOf(slots::scatterOf(spec))) {
    // Spins hold their cells in arrays of this fixed size.
    assert(spec.grid.columns <= mostColumns && spec.grid.rows <= mostRows);
    for (const auto& symbol : spec.symbols) {
        Kind& kind = kinds.emplace_back(Kind{{}, slots::isWild(symbol.code), !slots::liesAnywhere(spec, symbol.code)});
        // Starts at 0 because `payLine` also looks up a length of 0, when a line begins with no
        // wild.
        for (int count = 0; count <= spec.grid.columns; ++count)
            kind.pays[count] = slots::pays(spec, symbol.code, count);
    }
    for (int line = 1; line <= spec.lines.count; ++line) lineCells.push_back(lineCellsOf(spec, line));
}

std::vector<Name> SlotMachine::outcomes() const {
    if (spec.free.award == 0) return {"lose", "win"};
    return {"lose", "win", "freegames", "retrigger"};
}

// ---- Draws

SlotDraw SlotMachine::draw(const SlotBet& bet, Random& random) const { return play(bet, random, {}); }

std::optional<SlotDraw> SlotMachine::draw(const SlotBet& bet, Random& random, Name wanted) const {
    if (std::ranges::count(outcomes(), wanted) == 0) return {};
    // Each try is a complete draw, free games included, because the outcome may depend on them.
    for (int tries = 0; tries < mostTries; ++tries)
        if (SlotDraw draw = play(bet, random, wanted); hasOutcome(draw, wanted)) return draw;
    return {};
}

SlotDraw SlotMachine::play(const SlotBet& bet, Random& random, Name wanted) const {
    // Level 1 plays on set 0, level 2 on set 1; the record needs a set for each level that can be
    // staked.
    SlotDraw draw{spin(0, {.set = static_cast<std::size_t>(bet.level - 1)}, bet, random, wanted)};
    playFree(draw, bet, random, wanted);
    return draw;
}

SlotDraw SlotMachine::playChoice(Name choice, const SlotBet& bet, Random& random) const {
    // The spin for the choice takes the place of the paid spin, so its `freeGames` and `next`
    // govern what follows.
    SlotDraw draw{spinWinning(choice)};
    playFree(draw, bet, random, {});
    return draw;
}

void SlotMachine::playFree(SlotDraw& draw, const SlotBet& bet, Random& random, Name wanted) const {
    std::size_t won = draw.paid.freeGames;
    // `won` grows while the loop runs, so games won in free games are played in the same loop.
    while (draw.free.size() < won) {
        const SlotSpin& last = draw.free.empty() ? draw.paid : draw.free.back();
        SlotSpin free = spin(last.game + 1, last.next, bet, random, wanted);
        // Once the limit is reached, a game that would win more is thrown away and played again.
        // The award that reaches the limit still counts in full, so the total may exceed it.
        if (won >= slots::mostFreeGames && free.freeGames > 0) continue;
        won += free.freeGames;
        draw.free.push_back(std::move(free));
    }
    // Comes last because a game's closing rules may need all free games.
    finish(draw, bet, random);
}

SlotSpin SlotMachine::spin(int game, SlotTerms terms, const SlotBet& bet, Random& random, Name wanted) const {
    SlotSpin spin{.game = game, .terms = terms};
    // After a paid spin, free games use set 1, or set 0 if it's the only one. Later ones inherit
    // their predecessor's conditions. As this is stored before a multiplier is drawn below, the
    // drawn one holds for a single game.
    spin.next = game > 0 ? terms : SlotTerms{std::min<std::size_t>(1, sets.size() - 1), spec.free.multiplier};
    stop(spin, random, wanted);
    // From here on, `landed` keeps what the reels show, while `change` may alter `cells`, which is
    // what gets paid.
    spin.cells = spin.landed;
    if (game > 0 && !spec.free.multipliers.empty()) {
        // Must precede `pay`, as `add` multiplies each win by it.
        spin.terms.multiplier = random.oneOf(spec.free.multipliers);
        spin.own["bonus_multiplier"] = spin.terms.multiplier;
    }
    change(spin, random);
    pay(spin, bet);
    addFeatures(spin, bet, random, wanted);
    return spin;
}

SlotSpin SlotMachine::atRest(Random& random) const {
    SlotSpin spin;
    for (int column = 0; column < spec.grid.columns; ++column) {
        // The client starts every set of strips at this position, so it must exist on the shortest one, too.
        std::size_t shortest = sets[0][column].size();
        for (const Strips& strips : sets) shortest = std::min(shortest, strips[column].size());
        stopAt(spin, column, random.below(static_cast<int>(shortest)));
    }
    return spin;
}

// ---- The steps of a spin

void SlotMachine::stop(SlotSpin& spin, Random& random, Name) const {
    for (int column = 0; column < spec.grid.columns; ++column)
        stopAt(spin, column, random.below(static_cast<int>(sets[spin.terms.set][column].size())));
}

void SlotMachine::pay(SlotSpin& spin, const SlotBet& bet) const {
    // Needs `lineCells` for every line that is bet on.
    for (int line = 1; line <= bet.lines; ++line) payLine(spin, line, bet.stake);
    if (scatter < 0) return;
    const SlotWin scatters = scatterWin(spin, slots::scatterOf(spec));
    // Scatters pay by the number of columns that show one, on the whole bet: a factor of 2 with 9
    // lines at 10 pays 180.
    const int times = kinds[scatter].pays[std::ranges::count(scatters.won, 1)];
    if (times > 0) add(spin, scatters, times * bet.total());
}

// A line that begins with wilds pays either the wilds alone, or the first other symbol together with these wilds,
// whichever is more.
void SlotMachine::payLine(SlotSpin& spin, int line, Money stake) const {
    const std::vector<slots::Cell>& path = lineCells[line - 1];
    const int cells = static_cast<int>(path.size());
    // Places on a line count columns and rows from 1, cells from 0.
    const auto at = [&](int place) { return spin.cells[path[place].column - 1][path[place].row - 1]; };

    int wilds = 0;
    while (wilds < cells && kinds[at(wilds)].wild) ++wilds;
    // Begins with the wilds alone. Without a leading wild, the length is 0.
    int symbol = at(0), length = wilds;
    // A symbol that doesn't pay on lines, such as a scatter, ends the line here, and only the
    // wilds before it can win.
    if (wilds < cells && kinds[at(wilds)].onLines) {
        const int other = at(wilds);
        int end = wilds + 1;
        while (end < cells && (at(end) == other || kinds[at(end)].wild)) ++end;
        // For wild, wild, A, A, B, this compares four A with two wilds. If both pay the same, the
        // wilds stay the winner.
        if (kinds[other].pays[end] > kinds[symbol].pays[length]) symbol = other, length = end;
    }
    if (kinds[symbol].pays[length] == 0) return;
    SlotWin win{.line = line, .symbol = symbol};
    // The rows of the whole line are stored, but only the first `length` columns are marked as
    // won.
    std::ranges::transform(path, win.rows.begin(), &slots::Cell::row);
    std::fill_n(win.won.begin(), length, 1);
    if (!spec.lines.lineCells.empty()) win.cells = spec.lines.lineCells[line - 1];
    add(spin, win, kinds[symbol].pays[length] * stake);
}

void SlotMachine::addFeatures(SlotSpin& spin, const SlotBet&, Random&, Name) const {
    // Counts cells, not columns, after wilds have spread. It applies in free games too, which is
    // how they win further ones.
    if (count(spin, slots::scatterOf(spec)) >= 3) spin.freeGames = spec.free.award;
}

// ---- Parts for games with rules of their own

int SlotMachine::symbolOf(Name code) const {
    const auto found = std::ranges::find(spec.symbols, code, &slots::Symbol::code);
    // A code that the record lacks gives -1, which callers can test for, as `pay` does with the
    // scatter.
    return found == spec.symbols.end() ? -1 : static_cast<int>(found - spec.symbols.begin());
}

int SlotMachine::count(const SlotSpin& spin, Name code) const {
    const int symbol = symbolOf(code);
    int seen = 0;
    // Stops at the grid's last row, because the unused cells below it hold 0, which is also a
    // symbol's index.
    for (int column = 0; column < spec.grid.columns; ++column)
        seen += static_cast<int>(std::count(&spin.cells[column][0], &spin.cells[column][0] + spec.grid.rows, symbol));
    return seen;
}

void SlotMachine::stopAt(SlotSpin& spin, int column, int top) const {
    const std::vector<int>& strip = sets[spin.terms.set][column];
    spin.top[column] = top;
    // The strip is a ring: with 30 symbols and a top of 29, three rows show positions 29, 0 and 1.
    for (int row = 0, at = top; row < spec.grid.rows; ++row, at = at + 1 < std::ssize(strip) ? at + 1 : 0)
        spin.landed[column][row] = strip[at];
}

void SlotMachine::showAt(SlotSpin& spin, Name code, int column, int row) const {
    const std::vector<int>& strip = sets[spin.terms.set][column];
    const auto found = std::ranges::find(strip, symbolOf(code));
    assert(found != strip.end());
    // Moves the top up by `row`. Adding the length keeps the result from being negative: position
    // 1 in row 2 of a strip of 30 gives a top of 29.
    stopAt(spin, column, static_cast<int>((found - strip.begin() - row + std::ssize(strip)) % std::ssize(strip)));
}

void SlotMachine::showTwoOfEach(SlotSpin& spin, Name one, Name other, Random& random) const {
    // One of five columns is left out, and the symbols alternate on the others. If it is 3, `one`
    // goes to columns 4 and 1, `other` to 0 and 2. The grid needs five columns and three rows.
    const int left = random.below(5);
    for (int i = 1; i < 5; ++i) showAt(spin, i % 2 ? one : other, (left + i) % 5, random.below(3));
}

SlotWin SlotMachine::scatterWin(const SlotSpin& spin, Name code) const {
    SlotWin win{.symbol = symbolOf(code)};
    for (int column = 0; column < spec.grid.columns; ++column) {
        const auto first = spin.cells[column].begin(), end = first + spec.grid.rows;
        // Only the topmost match in a column is kept. A column without one is not won, but still
        // gets row 1.
        const auto found = std::find(first, end, win.symbol);
        win.won[column] = found != end;
        win.rows[column] = found != end ? static_cast<int>(found - first) + 1 : 1;
    }
    return win;
}

void SlotMachine::add(SlotSpin& spin, SlotWin win, Money amount) const {
    // Callers pass the amount before the spin's multiplier; applying it here keeps the win and the
    // spin's sum in step.
    win.amount = amount * spin.terms.multiplier;
    spin.amount += win.amount;
    spin.wins.push_back(win);
}

// ---- The machines of all games

#define EACH(game)                                                \
    namespace game {                                              \
    std::unique_ptr<SlotMachine> machine(const slots::SlotSpec&); \
    }
#include "operator/slots/games.list"
#undef EACH

std::unique_ptr<SlotMachine> makeMachine(const slots::SlotSpec& spec) {
// The list of games is expanded a second time: above, it declares each game's factory; here, it
// compares the id with each name. A game not listed gets the plain machine.
#define EACH(game) \
    if (spec.id == #game) return game::machine(spec);
#include "operator/slots/games.list"
#undef EACH
    return std::make_unique<SlotMachine>(spec);
}

const SlotMachine* machineOf(Name id) {
    static std::mutex mutex;
    // The map owns the machines and nothing is erased, so returned pointers stay valid while other
    // machines are added.
    static std::map<Name, std::unique_ptr<SlotMachine>> machines;
    const slots::SlotSpec* spec = slots::find(id);
    if (!spec) return nullptr;
    // Held while a machine is built, so that two threads asking for the same game can't build it
    // twice.
    const std::lock_guard lock(mutex);
    auto& machine = machines[spec->id];
    if (!machine) machine = makeMachine(*spec);
    return machine.get();
}
}  // namespace standin
