// Three-player mahjong. A move is one of the offered `moves`: {"do": "discard", "win", "kong", "pung", "chow" or
// "pass", "tiles": the tiles for this}.
#include "operator/multiplayer/Round.h"
#include "rules/mahjong/claims.h"

#include <algorithm>

namespace standin::multiplayer::casino_mahjongmy_multiplayer {
namespace mahjong = ::rules::mahjong;
namespace claims = ::multiplayer::claims;
using mahjong::Claim, mahjong::Fans, mahjong::Hand, mahjong::Meld, mahjong::nameOf, mahjong::Tile;

// Plays one hand of mahjong, in which a player's own turn to draw and discard may be followed by
// the others' claims on the discarded tile. `discard` works out these claims, and while some are
// open, `claiming` is true and the turn, the moves and the robots all follow that state. `act`
// accepts only what `movesOf` lists, and `settleClaims` waits until the highest claim is certain.
// The hand ends in `win`, or when `draw` finds no tile in the wall, and `incomes` and `winView`
// then work from the winner's hand.
class Mahjong : public Round {
public:
    using Round::Round;

private:
    static constexpr std::size_t dealt = 13;
    static constexpr double dealSeconds = 2, claimSeconds = 12;
    static constexpr int nobody = -1;
    // The position of a name is the `Claim::Kind` it stands for, so both orders must agree. `act`
    // and `robotMove` turn positions back into kinds.
    static constexpr Name claimNames[] = {claims::pass, claims::chow, claims::pung, claims::kong, claims::win};
    // These follow the order of `Fans::of`, which `winView` reads with the same index.
    static constexpr const char* partNames[] = {"animals", "faces",    "flowers",   "kongs",
                                                "dragons", "own_wind", "all_pungs", "dots_only"};

    // ---- The deal. Each hand, another player is the east.

    void begin() override {
        // Memory holds the seat of the last east. 0 means that the table hasn't had one, and then
        // the first east is drawn at random.
        const int before = deal.memory.value("east", 0);
        east = before > 0 ? deal.playerAfter(before) : deal.random.below(deal.count());
        deal.memory["east"] = deal.seatOf(east);
        std::vector<std::string> names;
        for (const Tile tile : mahjong::fullSet()) names.push_back(nameOf(tile));
        for (const std::string& name : deal.shuffled(names)) wall.push_back(*mahjong::tileNamed(name));
        std::ranges::reverse(wall);  // tiles are taken from the wall's end
        seats.resize(deal.players.size());
        for (int turn = 0; turn < deal.count(); ++turn) {
            const int player = (east + turn) % deal.count();
            // The east has wind 0. Each player gets all 13 tiles before the next one does, and
            // bonus tiles don't count towards them.
            handOf(player).wind = turn;
            while (handOf(player).tiles.size() < dealt) take(player);
        }
        next = east;
        draw();
        addEvent(news::deal);
    }

    Hand& handOf(int player) { return seats[std::size_t(player)].hand; }
    const Hand& handOf(int player) const { return seats[std::size_t(player)].hand; }

    // Gives the player a tile from the wall. Bonus tiles are laid out and replaced. Returns false if the wall is empty.
    bool take(int player) {
        // Several bonus tiles can follow each other, and the wall can run out while one is being
        // replaced.
        while (!wall.empty()) {
            const Tile tile = wall.back();
            wall.pop_back();
            if (!mahjong::isBonus(tile)) {
                handOf(player).tiles.push_back(tile);
                return true;
            }
            handOf(player).bonus.push_back(tile);
        }
        return false;
    }

    void draw() {
        ++turns;
        drawn = take(next);
        // Without a tile, the hand is over with no winner, and `incomes` gives zeros.
        if (!drawn) over = true;
    }

    // ---- turns

    bool claiming() const {
        return std::ranges::any_of(seats, [](const Seat& seat) { return !seat.claims.empty(); });
    }

    Turn turn() const override {
        Turn turn{.number = turns, .players = {}, .showSeconds = turns == 1 ? dealSeconds : 0};
        if (!claiming()) {
            turn.players = {next};
            return turn;
        }
        turn.seconds = claimSeconds;
        turn.secret = true;
        for (int player = 0; player < deal.count(); ++player)
            if (const Seat& seat = seats[std::size_t(player)]; !seat.claims.empty() && !seat.answer)
                turn.players.push_back(player);
        return turn;
    }

    static Json jsonOf(Name what, const mahjong::Tiles& tiles) { return {{"do", what}, {"tiles", namesOf(tiles)}}; }
    static Json jsonOf(const Claim& claim) {
        // A win names only the discarded tile. A set names all its tiles, and `firstOf` takes the
        // first of them as the lowest, which is enough for building the same claim again.
        return jsonOf(claimNames[claim.kind],
                      claim.kind == Claim::win ? mahjong::Tiles{claim.lowest} : claim.meld().tiles());
    }
    static Tile firstOf(const Json& move) { return *mahjong::tileNamed(move.at("tiles").front().get<std::string>()); }

    std::vector<Json> movesOf(int player) const {
        // Robots and timeouts rely on the order of this list: a possible win comes first, and
        // while claims are open, the pass comes last.
        std::vector<Json> moves;
        const Seat& seat = seats[std::size_t(player)];
        if (claiming()) {
            for (const Claim& claim : seat.claims) moves.push_back(jsonOf(claim));
            moves.push_back(jsonOf(claims::pass, {discards.back().tile}));
            return moves;
        }
        // After a chow or a pung, `drawn` is false, so the player can only discard. A kong also
        // needs a tile in the wall, because `act` draws another one after it.
        if (drawn && seat.hand.win()) moves.push_back(jsonOf(claims::win, {seat.hand.tiles.back()}));
        if (drawn && !wall.empty())
            for (const Tile tile : kongsIn(seat.hand)) moves.push_back(jsonOf({Claim::kong, tile}));
        for (const Tile tile : seat.hand.tiles) moves.push_back(jsonOf(claims::discard, {tile}));
        return moves;
    }

    Json legal(int player) const override { return {{"moves", movesOf(player)}}; }

    bool act(int player, const Json& move) override {
        // A move must be equal to a listed one, so the code below can read its parts without
        // testing them again.
        if (std::ranges::count(movesOf(player), move) == 0) return false;
        const Tile tile = firstOf(move);
        const std::string what = move.at("do");
        if (claiming()) {
            const auto kind = std::ranges::find(claimNames, what) - claimNames;
            seats[std::size_t(player)].answer = Claim{Claim::Kind(kind), tile};
            settleClaims();
        } else if (what == claims::win) {
            win(player, nobody);
        } else if (what == claims::kong) {
            layDown(handOf(player), {Meld::kong, tile});
            addEvent(news::claim, {{"seatindex", deal.seatOf(player)}, {"do", what}});
            draw();
        } else {
            discard(tile);
        }
        return true;
    }

    void discard(Tile tile) {
        auto& tiles = handOf(next).tiles;
        tiles.erase(std::ranges::find(tiles, tile));
        discards.push_back({next, tile});
        addEvent(news::discard, {{"seatindex", deal.seatOf(next)}, {"tile", nameOf(tile)}});
        for (int player = 0; player < deal.count(); ++player) {
            if (player == next) continue;
            auto& claims = seats[std::size_t(player)].claims;
            // The last argument is true for the player right after the discarder, who is the only
            // one that may chow in mahjong.
            claims = claimsOn(tile, handOf(player), player == (next + 1) % deal.count());
            if (wall.empty()) std::erase(claims, Claim{Claim::kong, tile});  // a kong needs a further tile
        }
        // With claims open, `next` stays the discarder until `settleClaims` decides who goes on.
        claiming() ? void(++turns) : goOn();
    }

    void goOn() {
        next = (next + 1) % deal.count();
        draw();
    }

    // ---- claims

    // Carries out the highest claim. Waits while a player who hasn't decided yet could make a higher one.
    void settleClaims() {
        std::vector<Claim::Kind> kinds;
        // Someone who hasn't answered counts with his highest claim. If one player has chosen a
        // chow and another could still make a pung, the second leads for now and the method waits.
        // If he then passes, the next call carries out the chow.
        for (const Seat& seat : seats)
            kinds.push_back(seat.answer           ? seat.answer->kind
                            : seat.claims.empty() ? Claim::pass
                                                  : seat.claims.front().kind);
        const int discarder = discards.back().player;
        const auto winner = winnerOf(kinds, discarder);
        if (winner && !seats[std::size_t(*winner)].answer) return;
        // The answer is copied before the seats are cleared, which also ends `claiming`.
        const Claim claim = winner ? *seats[std::size_t(*winner)].answer : Claim{Claim::pass};
        for (Seat& seat : seats) seat.claims.clear(), seat.answer.reset();
        if (!winner) return goOn();

        const Tile tile = discards.back().tile;
        discards.pop_back();
        next = *winner;
        if (claim.kind == Claim::win) {
            // The tile joins the hand, because `incomes` and `winView` work out the fan from the
            // complete hand.
            handOf(next).tiles.push_back(tile);
            return win(next, discarder);
        }
        layDown(handOf(next), claim.meld(), tile);
        addEvent(news::claim, {{"seatindex", deal.seatOf(next)}, {"do", claimNames[claim.kind]}});
        // A kong goes on with a tile from the wall, while after a chow or a pung the player
        // discards without drawing.
        if (claim.kind == Claim::kong) return draw();
        ++turns;
        drawn = false;
    }

    // ---- robots

    static int missingTo(const Hand& hand) {
        const auto way = hand.wayTo(mahjong::leastFan);
        return way ? way->missing : int(dealt);
    }

    // The tile that a robot discards: one that isn't needed for a winning hand, honours first. If there is none, a tile
    // that isn't needed for a complete hand that is worth too little to win.
    static Tile leastOf(const Hand& hand) {
        for (const int fan : {mahjong::leastFan, 0})
            if (const auto way = hand.wayTo(fan); way && !way->spare.empty()) return way->spare.back();
        return std::ranges::min(hand.tiles);
    }

    // A robot claims a set if that brings it nearer to winning, and a kong if that doesn't take it further away.
    Json robotMove(int player) const override {
        const Hand& hand = handOf(player);
        const auto moves = movesOf(player);
        if (moves.front().at("do") == claims::win) return moves.front();
        const int missing = missingTo(hand);
        for (const Json& move : moves) {
            const auto kind = std::ranges::find(claimNames, move.at("do").get<std::string>()) - claimNames;
            // A discard isn't among the names, so `find` gives the position after the last one,
            // and this test skips it along with passes and wins.
            if (kind < Claim::chow || kind > Claim::kong) continue;
            Hand after = hand;
            const Claim claim{Claim::Kind(kind), firstOf(move)};
            layDown(after, claim.meld(), claiming() ? std::optional(discards.back().tile) : std::nullopt);
            // If 3 tiles are missing, a chow or a pung must leave 2 or fewer, while a kong may
            // still leave 3.
            if (missingTo(after) < missing + (claim.kind == Claim::kong)) return move;
        }
        return claiming() ? moves.back() : jsonOf(claims::discard, {leastOf(hand)});
    }

    // For a player whose time is up, the server moves as a robot would, but claims a discarded tile only to win: he may
    // have let it pass on purpose.
    Json timeoutMove(int player) const override {
        const auto moves = movesOf(player);
        return claiming() && moves.front().at("do") != claims::win ? moves.back() : robotMove(player);
    }
    Json absentMove(int player) const override { return robotMove(player); }

    // ---- the end

    void win(int player, int payer) {
        over = true;
        winner = player;
        discarder = payer;
    }

    std::optional<Incomes> incomes() const override {
        if (!over) return std::nullopt;
        Incomes all(seats.size());
        if (winner == nobody) return all;
        const Money price = handOf(winner).win()->total() * deal.stake;
        for (int player = 0; player < deal.count(); ++player) {
            if (player == winner) continue;
            // With 5 fan and a stake of 10, the price is 50. After a discard, its player owes 100
            // and the other loser 50. After a win by one's own tile, both owe 100.
            const Money owed = price * (discarder == nobody || discarder == player ? 2 : 1);
            all[std::size_t(player)] -= owed;
            all[std::size_t(winner)] += owed;
        }
        return all;
    }

    // ---- what players see

    static Json namesOf(mahjong::Tiles tiles) {
        // This sorts a copy, so the hand itself keeps its order, in which a tile just drawn is the
        // last.
        std::ranges::sort(tiles);
        Json names = Json::array();
        for (const Tile tile : tiles) names.push_back(nameOf(tile));
        return names;
    }

    Json view(int player) const override {
        Json players = Json::array(), pool = Json::array();
        for (int each = 0; each < deal.count(); ++each) {
            const Hand& hand = handOf(each);
            Json& one = players.emplace_back(Json{{"seatindex", deal.seatOf(each)},
                                                  {"wind", nameOf(mahjong::firstWind + hand.wind)},
                                                  {"count", hand.tiles.size()},
                                                  {"bonus", namesOf(hand.bonus)},
                                                  {"melds", Json::array()}});
            for (const Meld& meld : hand.melds) one["melds"].push_back(namesOf(meld.tiles()));
            if (each == player || over) one["cards"] = namesOf(hand.tiles);
        }
        for (const Discard& discard : discards) pool.push_back(nameOf(discard.tile));
        Json all{{"players", players}, {"discards", pool}, {"wall", wall.size()}};
        // While claims are open, `next` is still the discarder and `drawn` is still true, but the
        // last tile of his hand needn't be the drawn one any more.
        if (player == next && drawn && !over && !claiming()) all["drawn"] = nameOf(handOf(player).tiles.back());
        if (winner != nobody) all["win"] = winView();
        return all;
    }

    Json winView() const {
        const Fans fans = *handOf(winner).win();
        Json parts = Json::array();
        for (std::size_t part = 0; part < Fans::parts; ++part)
            if (fans.of[part] > 0) parts.push_back({{"part", partNames[part]}, {"fan", fans.of[part]}});
        // The total has a limit of ten fan, so it can be less than the sum of the parts.
        return {{"seatindex", deal.seatOf(winner)}, {"fan", fans.total()}, {"parts", parts}};
    }

    // `discard` fills `claims` and `settleClaims` clears it together with `answer`, so both are
    // empty while a player draws and discards.
    struct Seat {
        Hand hand;
        std::vector<Claim> claims{};  // the claims that the player may make, the highest first
        std::optional<Claim> answer{};
    };
    struct Discard {
        int player;
        Tile tile;
    };
    std::vector<Seat> seats;
    mahjong::Tiles wall;
    std::vector<Discard> discards;
    // `discarder` is set only at the end, and stays `nobody` after a win by one's own tile.
    int east = 0, next = 0, turns = 0, winner = nobody, discarder = nobody;
    bool drawn = false;  // the player whose turn it is has taken a tile from the wall
    bool over = false;
};

Rules rules() { return {.deal = roundOf<Mahjong>, .least = 3, .pause = 10}; }
}  // namespace standin::multiplayer::casino_mahjongmy_multiplayer
