/*
 * Tests the game server from end to end, in simulated time. `Room` plays two clients: `run` moves
 * the clock in half seconds, and in each step both read what the server has sent and answer from
 * the latest table with purchases, `ready` and suggested moves. Many tests let hands end or tables
 * close and then compare the ledger with what must be left. Others drive a `Round` directly,
 * without server or connections, to check its moves.
 */
#include "operator/multiplayer/GameServer.h"
#include "operator/multiplayer/HandTable.h"

#include <gtest/gtest.h>

#include <numeric>
#include <sstream>

namespace standin::multiplayer {
namespace {
using namespace std::chrono_literals;

constexpr Money tableStake = 10, purse = 5'000;

// Whether a player can see the cards of others while somebody may still act.
bool showsOthersCards(const Json& table) {
    const Json& match = partOf(table, "match");
    // Without anybody to act, open cards are allowed, as at the end of a hand.
    if (partOf(partOf(table, "turn"), "seats").empty()) return false;
    return match.contains("hands") || std::ranges::any_of(partOf(match, "players"), [&](const Json& player) {
               return player.contains("cards") && player.at("seatindex") != table.at("seatindex");
           });
}

// Two people who use the game server as clients do, and make the moves that a robot would make.
struct Room {
    struct Person {
        std::string user;
        ConnectionId connection = noConnection;
        Json table{};
        std::vector<std::string> heard{};
        Money incomes = 0;  // the sum of all wins and losses that the server has reported
        bool buys = true, plays = true;
    };

    explicit Room(std::string_view game, std::uint64_t seed = 1)
        : game(game),
          server(
              ledger, seed, [this](const std::string& session) { return session == lasting; },
              [this](std::string_view user, Money amount) { reported[std::string(user)].push_back(amount); }) {
        for (const char* user : {"ann", "bob"}) ledger.move("house", user, purse, "topup");
    }

    std::string ticketOf(const Person& person, const char* session = "on") {
        return server.ticketFor({{person.user, person.user, person.user}, session, game, 1, tableStake}, now);
    }
    void join(Person& person, const std::string& ticket) {
        person.connection = server.opened(now);
        send(person, "join", {{"ticket", ticket}});
    }
    void join(Person& person) { join(person, ticketOf(person)); }
    void leave(Person& person) {
        // Forgetting the connection first makes a second call do nothing, so tests may call this
        // without knowing whether the server has closed the connection already.
        if (person.connection != noConnection) server.closed(std::exchange(person.connection, noConnection), now);
    }
    void send(Person& person, std::string_view event, const Json& data) {
        if (person.connection != noConnection)
            server.received(person.connection, Json{{"event", event}, {"data", data}}.dump() + "\n", now);
    }

    void listen(Person& person) {
        std::string output;
        // The output is read even if the server has closed the connection, because the reason
        // comes with it; only afterwards is the connection given up.
        const bool open = person.connection == noConnection || server.takeOutput(person.connection, output);
        std::istringstream lines(output);
        bool sawOthers = false;
        for (std::string line; std::getline(lines, line);) {
            const Json message = Json::parse(line);
            person.heard.push_back(message.at("event"));
            if (!message.at("data").contains("table")) continue;
            person.table = message.at("data").at("table");
            sawOthers |= showsOthersCards(person.table);
            // Only the message that ends a hand counts. The same result can stand in later
            // messages as well, and would be added twice.
            for (const Json& one : person.table.value("incomes", Json::array()))
                if (person.heard.back() == "broadcast_over" && one.at("seatindex") == person.table.at("seatindex"))
                    person.incomes += one.at("income").get<Money>();
        }
        EXPECT_FALSE(sawOthers) << "cards are shown before the hand ends";
        if (!open) leave(person);
    }

    void run(Clock::Time time) {
        for (const Clock::Time end = now + time; now < end;) {
            server.advance(now += 500ms);
            for (Person* person : {&ann, &bob}) {
                listen(*person);
                if (person->connection == noConnection) continue;
                const Json& table = person->table;
                // The server closes a connection after 15 seconds of silence, so a person who only
                // watches must ping.
                send(*person, "ping", {});
                if (person->buys && table.contains("buy"))
                    send(*person, "buy",
                         {{"offer", table["buy"]["offer"]},
                          {"amount", table["buy"]["minbuy"]},
                          {"seatindex", person == &ann ? 1 : 2}});
                if (person->plays && table.at("status") != "playing") send(*person, "ready", {});
                if (person->plays && table.contains("legal"))
                    send(*person, "act", {{"turn", table["turn"]["id"]}, {"move", server.suggestion(person->user)}});
            }
        }
    }
    int count(const Person& person, const char* event) const { return int(std::ranges::count(person.heard, event)); }

    const std::string game;
    std::string lasting = "on";  // the only session that still lasts; both players use it
    Ledger ledger;
    std::map<std::string, std::vector<Money>> reported;  // by user
    GameServer server;
    Clock::Time now{};
    Person ann{"ann"}, bob{"bob"};
};

constexpr std::string_view anyGame = "p2p_bigdig_multiplayer";

std::vector<std::string_view> gamesOfRounds() {
    std::vector<std::string_view> games;
    for (const auto* spec : ::multiplayer::all())
        if (rulesOf(spec->id)) games.push_back(spec->id);
    return games;
}

TEST(GameServer, PaysTheReportedIncomesInEveryGame) {
    for (const std::string_view game : gamesOfRounds()) {
        SCOPED_TRACE(game);
        Room room(game);
        room.join(room.ann);
        room.join(room.bob);
        for (int minutes = 0; minutes < 60 && room.count(room.ann, "broadcast_over") < 3; ++minutes) room.run(1min);
        while (room.ann.table.at("status") == "playing") room.run(500ms);
        EXPECT_GE(room.count(room.ann, "broadcast_over"), 3);
        EXPECT_EQ(room.count(room.ann, "refused"), 0);
        // Leaving between two hands brings the deposit back to her account, so that the balance
        // shows all wins and losses.
        room.leave(room.ann);
        EXPECT_EQ(room.ledger.balance("ann"), purse + room.ann.incomes);
    }
}

TEST(GameServer, LosesNoMoneyWhenConnectionsBreak) {
    for (const std::string_view game : gamesOfRounds())
        for (std::uint64_t seed = 1; seed <= 4; ++seed) {
            SCOPED_TRACE(testing::Message() << game << ", seed " << seed);
            Room room(game, seed);
            Random random(seed);
            for (int step = 0; step < 16; ++step) {
                Room::Person& person = random.chance(0.5) ? room.ann : room.bob;
                person.plays = random.chance(0.7);
                // The person switches between joining and leaving, so connections can break at any
                // moment: between hands, in the middle of one, or before buying in.
                person.connection == noConnection ? room.join(person) : room.leave(person);
                room.run(Clock::Time(random.below(25'000)));
            }
            room.leave(room.ann), room.leave(room.bob);
            for (int minutes = 0; minutes < 30 && room.server.tableOf(game, 1); ++minutes) room.run(1min);
            EXPECT_FALSE(room.server.tableOf(game, 1)) << "a hand never ends";
            // With the table gone, nobody could claim what is left on the account of a seat, so it
            // must be empty.
            for (const auto& [account, entries] : room.ledger.accounts())
                EXPECT_TRUE(!account.starts_with("seat") || room.ledger.balance(account) == 0) << account;
        }
}

Deal dealFor(std::string_view game, std::uint64_t seed) {
    Deal deal{{}, tableStake, Random(seed), Json::object()};
    // Seats count from 1, whereas a `Round` counts its players from 0.
    for (int seat = 1; seat <= ::multiplayer::find(game)->seats; ++seat) deal.players.push_back({seat, purse});
    return deal;
}

TEST(GameServer, RefusesInvalidMovesInEveryGame) {
    const Json nonsense[] = {nullptr, 7, "x", Json::array({1}), {{"cards", {"ZZ"}}}, {{"cards", 3}}, {{"action", {}}}};
    for (const std::string_view game : gamesOfRounds()) {
        SCOPED_TRACE(game);
        const auto round = rulesOf(game)->deal(dealFor(game, 5));
        for (round->begin(); !round->incomes();) {
            const auto players = round->turn().players;
            // Nobody may act in this phase; only the passing of its time moves the hand on.
            if (players.empty()) {
                round->elapse();
                continue;
            }
            for (const Json& move : nonsense) ASSERT_FALSE(round->act(players.front(), move)) << move;
            Json move = round->robotMove(players.front());
            move["smuggled"] = "in";
            // A move with an extra field may be refused or accepted, but the field may not come
            // back in a view. If it is refused, a plain robot move must work, so that the hand
            // goes on.
            if (!round->act(players.front(), move)) {
                ASSERT_TRUE(round->act(players.front(), round->robotMove(players.front())));
            }
            ASSERT_EQ(round->view(players.front()).dump().find("smuggled"), std::string::npos);
        }
        const Round::Incomes incomes = *round->incomes();
        EXPECT_EQ(std::reduce(incomes.begin(), incomes.end()), 0);
    }
}

TEST(GameServer, LetsARobotContinueFromAnyPosition) {
    for (const char* game : {"casino_mahjongmy_multiplayer", "p2p_chinesechess_multiplayer"})
        for (std::uint64_t seed = 1; seed <= 15; ++seed) {
            SCOPED_TRACE(testing::Message() << game << ", seed " << seed);
            Random random(seed);
            const auto round = rulesOf(game)->deal(dealFor(game, seed));
            for (round->begin(); !round->incomes();) {
                // Takes the first player without looking for an empty turn, so this loop suits
                // only games in which somebody may act until the end.
                const int player = round->turn().players.front();
                const Json moves = round->legal(player).at("moves");
                // Mostly random moves lead to positions that robots might not reach by themselves.
                // About every fifth move is the robot's and must be accepted there too.
                ASSERT_TRUE(round->act(player, random.chance(0.8) ? random.oneOf(moves) : round->robotMove(player)));
            }
        }
}

TEST(GameServer, HidesTheCardsOfOthers) {
    Room room(anyGame);
    room.ann.plays = room.bob.plays = false;
    room.join(room.ann);
    room.join(room.bob);
    room.run(4s);
    const Json& own =
        room.bob.table.at("match").at("players").at(room.bob.table.at("seatindex").get<std::size_t>() - 1);
    // Makes sure that there are cards to look for; with none, the loop below would pass without
    // checking anything.
    ASSERT_EQ(own.at("cards").size(), 13u);
    for (const Json& card : own.at("cards")) EXPECT_EQ(room.ann.table.dump().find(card.dump()), std::string::npos);
}

TEST(GameServer, HidesThatAnotherPlayerMayClaimATile) {
    Room room("casino_mahjongmy_multiplayer");
    room.join(room.ann);
    room.join(room.bob);
    int asked = 0;
    for (int steps = 0; steps < 2000; ++steps) {
        // Ann answers only in every fourth step. In between, her question stays open and Bob's
        // view of it can be examined.
        room.ann.plays = steps % 4 == 0;
        room.run(500ms);
        const Json &legal = partOf(room.ann.table, "legal"), &bobsTurn = partOf(room.bob.table, "turn");
        // When `pass` is the last legal move, she is being asked whether she claims a tile.
        if (legal.is_null() || legal.at("moves").back().at("do") != "pass") continue;
        if (partOf(bobsTurn, "id") != room.ann.table.at("turn").at("id")) continue;
        ++asked;
        EXPECT_EQ(std::ranges::count(bobsTurn.at("seats"), room.ann.table.at("seatindex")), 0);
    }
    EXPECT_GT(asked, 5);
}

TEST(GameServer, LetsAChessPlayerComeBackWithinTheMoveTime) {
    Room room("p2p_chinesechess_multiplayer");
    room.ann.plays = false;
    room.join(room.ann);
    while (!room.ann.table.contains("legal")) room.run(500ms);
    room.leave(room.ann);
    // 50 seconds away, 1 back and 10 away again make 61 since she first left. Coming back must not
    // start the move time anew, or she would still be in the game after the second, much shorter
    // absence.
    room.run(50s);
    room.join(room.ann);
    room.run(1s);
    EXPECT_TRUE(room.ann.table.contains("legal"));
    room.leave(room.ann);
    room.run(10s);
    EXPECT_EQ(room.ledger.balance("ann"), purse - tableStake);
}

TEST(GameServer, StakesNothingMoreForAnAbsentPlayer) {
    const struct {
        const char *name, *game;
        Money most;  // in stakes
    } cases[] = {
        {"no bet against a player's bank", "p2p_thebull_multiplayer", 0},
        {"nor on the dice", "p2p_bigsmall_multiplayer", 0},
        {"nor on a zone", "casino_groupbull_multiplayer", 0},
        {"a blind", "casino_texas_multiplayer", 2},
        {"the ante", "p2p_domino_multiplayer", 1},
        {"his share of the pot", "p2p_pokergoal_multiplayer", 1},
    };
    for (const auto& c : cases)
        for (std::uint64_t seed = 1; seed <= 8; ++seed) {
            SCOPED_TRACE(testing::Message() << c.name << ", seed " << seed);
            Room room(c.game, seed);
            room.ann.plays = false;
            room.join(room.ann);
            while (partOf(room.ann.table, "playing") != true) room.run(500ms);
            // With even seeds she stays connected but idle until the hand ends; with odd ones she
            // leaves as soon as she is in it. The same limit holds for both.
            if (seed % 2 == 0)
                while (room.count(room.ann, "broadcast_over") == 0) room.run(500ms);
            room.leave(room.ann);
            while (room.server.tableOf(c.game, 1)) room.run(500ms);
            // A lower limit, because she may also win. With the blind, 2 stakes of 10, at least
            // 4,980 of 5,000 must remain.
            EXPECT_GE(room.ledger.balance("ann"), purse - c.most * tableStake);
        }
}

// The player leaves when the first cards have been played, or stays and plays as robots do.
TEST(GameServer, PlaysAnAbsentPlayersCardsAsARobotWould) {
    // The same seed deals the same cards, so the two runs differ only in who plays Ann's: she
    // sends the moves that the server suggests, or the server plays alone after she has left.
    const auto income = [](const char* game, std::uint64_t seed, bool leaves) {
        Room room(game, seed);
        room.join(room.ann);
        while (partOf(room.ann.table, "playing") != true) room.run(500ms);
        room.run(12s);
        if (leaves) room.leave(room.ann);
        while (room.server.isInHand("ann")) room.run(500ms);
        room.leave(room.ann);
        return room.ledger.balance("ann") - purse;
    };
    for (const char* game : {"p2p_bigdig_multiplayer", "casino_doudizhu_multiplayer", "casino_mahjongmy_multiplayer"})
        for (std::uint64_t seed = 1; seed <= 8; ++seed)
            EXPECT_EQ(income(game, seed, true), income(game, seed, false)) << game << ", seed " << seed;
}

TEST(GameServer, DoublesNoStakesWithTheBombsOfAnAbsentPlayer) {
    constexpr const char* game = "casino_doudizhu_multiplayer";
    for (std::uint64_t seed = 1; seed <= 40; ++seed) {
        const auto round = rulesOf(game)->deal(dealFor(game, seed));
        for (round->begin(); !round->incomes();) {
            const auto players = round->turn().players;
            if (players.empty()) {
                round->elapse();
                continue;
            }
            const Json robots = round->robotMove(players.front()), before = partOf(round->view(0), "boom");
            // Player 0 is absent, except that moves with a `point` are still made as a robot
            // would.
            const bool away = players.front() == 0 && !robots.contains("point");
            ASSERT_TRUE(round->act(players.front(), away ? round->absentMove(0) : robots));
            EXPECT_TRUE(!away || round->incomes() || partOf(round->view(0), "boom") == before) << "seed " << seed;
        }
    }
}

TEST(GameServer, ReportsWhatReturnsToThosePlayersWhoAreAwayWhenAHandEnds) {
    // The player buys in with 200 and antes 10, so 190 comes back if he is away at the end. An odd
    // number of moves leaves him away, an even one present. Where nothing returns, nothing is
    // reported; seed 13 deals such a hand.
    const struct {
        const char *name, *game;
        int moves;  // how often the player leaves or comes back during the hand
        std::vector<Money> reported;
        std::uint64_t seed = 1;
    } cases[] = {
        {"he stays until the end", "p2p_domino_multiplayer", 0, {}},
        {"he leaves", "p2p_domino_multiplayer", 1, {190}},
        {"he comes back in time", "p2p_domino_multiplayer", 2, {}},
        {"he leaves again", "p2p_domino_multiplayer", 3, {190}},
        {"the hand costs all that he has there", "p2p_bigdig_multiplayer", 1, {}, 13},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Room room(c.game, c.seed);
        room.join(room.ann);
        while (partOf(room.ann.table, "playing") != true) room.run(500ms);
        for (int i = 0; i < c.moves; ++i) {
            room.ann.connection == noConnection ? room.join(room.ann) : room.leave(room.ann);
            room.run(500ms);
        }
        while (room.ann.connection != noConnection && room.count(room.ann, "broadcast_over") == 0) room.run(500ms);
        room.leave(room.ann);
        while (room.server.tableOf(c.game, 1)) room.run(500ms);
        EXPECT_EQ(room.reported["ann"], c.reported);
    }
}

TEST(GameServer, HidesTheRunningHandFromANewcomer) {
    Room room(anyGame);
    room.join(room.ann);
    room.run(6s);
    room.join(room.bob);
    while (room.count(room.ann, "broadcast_over") == 0) room.run(500ms);
    EXPECT_GT(room.count(room.ann, "broadcast_play"), 0);
    // Bob came after the deal, so neither the moves nor the end of this hand may reach him.
    EXPECT_EQ(room.count(room.bob, "broadcast_play") + room.count(room.bob, "broadcast_over"), 0);
    room.run(10s);
    EXPECT_EQ(room.bob.table.at("playing"), true);
}

TEST(GameServer, CreditsNoNewcomerWithTheResultOfTheRobotBeforeHim) {
    Room room("casino_doudizhu_multiplayer");
    room.join(room.ann);
    while (partOf(room.ann.table, "playing") != true) room.run(500ms);
    room.bob.plays = false;
    room.join(room.bob);
    const auto seesBob = [&] { return room.ann.table.at("seats").dump().find("bob") != std::string::npos; };
    while (room.count(room.ann, "broadcast_over") == 0) room.run(500ms);
    room.run(6s);  // until the names stand beside the results
    EXPECT_TRUE(room.ann.table.contains("incomes"));
    // The result still belongs to the robot that played on this seat.
    EXPECT_FALSE(seesBob());
    // Without her `ready` the table stays at the end of the hand, and now the seats must show who
    // sits there.
    room.ann.plays = false;
    room.run(7s);
    EXPECT_EQ(room.ann.table.at("status"), "end");
    EXPECT_TRUE(seesBob()) << "she doesn't know for whom she waits";
}

TEST(GameServer, WaitsOnlyOnceForAPlayerWhoIsNotReady) {
    Room room("p2p_gaple_multiplayer");
    room.join(room.ann);
    room.join(room.bob);
    room.bob.plays = false;
    while (room.count(room.ann, "broadcast_over") == 0) room.run(500ms);
    // Six seconds must be enough for the next hand to begin, though Bob doesn't say `ready`.
    room.run(6s);
    EXPECT_EQ(room.ann.table.at("status"), "playing");
    // Sent while the second hand runs; the third deal must include him.
    room.send(room.bob, "ready", {});
    while (room.count(room.ann, "deal") < 3) room.run(500ms);
    EXPECT_EQ(room.bob.table.at("playing"), true);
}

// Where every seat is needed, a robot plays on the seat of a player whose time has run out. The player must see that he
// is away, or he waits in vain for the next hand.
TEST(GameServer, ShowsAnAbsentPlayerThatHeIsAwayWhileOthersPlay) {
    Room room("casino_mahjongmy_multiplayer");
    room.join(room.ann);
    room.join(room.bob);
    room.ann.plays = false;
    const auto othersPlay = [&] {
        return room.count(room.ann, "broadcast_over") > 0 && room.bob.table.at("status") == "playing";
    };
    for (int seconds = 0; seconds < 600 && !othersPlay(); ++seconds) room.run(1s);
    room.send(room.ann, "look", {});
    room.listen(room.ann);
    const auto own = std::ranges::find(room.ann.table.at("seats"), room.ann.table.at("seatindex"),
                                       [](const Json& seat) { return seat.at("seatindex"); });
    EXPECT_EQ(room.ann.table.at("status"), "playing");
    EXPECT_EQ(own->at("status"), int(::multiplayer::Presence::playedFor));
}

TEST(GameServer, LetsNobodyFloodTheConnectionOfAnother) {
    Room room(anyGame);
    room.join(room.ann);
    room.join(room.bob);
    room.run(4s);
    // Bob reads his output each time, so only Ann's piles up. The server drops a client with more
    // than 256 KiB unsent, so a broadcast of 263 bytes for each `ready` would cut her off: 1,000 *
    // 263 is above 262,144.
    for (int times = 0; times < 1000; ++times) room.send(room.bob, "ready", {}), room.listen(room.bob);
    room.listen(room.ann);
    EXPECT_NE(room.ann.connection, noConnection);
}

TEST(GameServer, TakesNoReadyDuringAHandForTheNextHand) {
    Room room("p2p_gaple_multiplayer");
    room.join(room.ann);
    room.run(4s);
    ASSERT_EQ(room.ann.table.at("playing"), true);
    room.send(room.ann, "ready", {});
    while (room.count(room.ann, "broadcast_over") == 0) {
        // She may play only while a move is expected from her. Otherwise `run` would send `ready`
        // as soon as the hand has ended, and the early one would no longer be what is tested.
        room.ann.plays = !room.server.suggestion("ann").is_null();
        room.run(500ms);
    }
    room.ann.plays = false;
    room.run(1min);
    EXPECT_EQ(room.count(room.ann, "deal"), 1);
}

TEST(GameServer, AdmitsOnlyWithAValidTicket) {
    Room room(anyGame);
    // Both are issued now. The first is spent by Ann's join, and the second expires when the clock
    // jumps 11 minutes, one more than a ticket lasts.
    const std::string used = room.ticketOf(room.ann), old = room.ticketOf(room.bob);
    room.join(room.ann, used);
    room.now += 11min;
    for (const std::string& ticket : {used, old, room.ticketOf(room.bob, "over"), std::string("guessed")}) {
        room.join(room.bob, ticket);
        room.listen(room.bob);
        EXPECT_EQ(std::exchange(room.bob.heard, {}), std::vector<std::string>{"on_error"});
        EXPECT_EQ(room.bob.connection, noConnection);
    }
}

TEST(GameServer, TakesNoMoneyAfterTheSessionHasEnded) {
    Room room(anyGame);
    room.ann.buys = false;
    room.join(room.ann);
    room.run(1s);
    ASSERT_TRUE(room.ann.table.contains("buy"));
    // From now on the server refuses her session. The first message to meet this is the ping of
    // the next step, which closes the connection before her purchase is handled.
    room.lasting = "of another device";
    room.ann.buys = true;
    room.run(1s);
    EXPECT_EQ(room.ann.heard.back(), "on_error");
    EXPECT_EQ(room.ann.connection, noConnection);
    EXPECT_EQ(room.ledger.balance("ann"), purse);
}

TEST(GameServer, ClosesSilentAndInvalidConnections) {
    // Broken JSON, JSON without an event, a line that passes the limit of 4,096 bytes without an
    // end, and silence.
    for (const std::string& bytes : {std::string("{\n"), std::string("[]\n"), std::string(5000, ' '), std::string()}) {
        Room room(anyGame);
        room.join(room.ann);
        room.server.received(room.ann.connection, bytes, room.now);
        // The times count from zero, when she joined: 16 seconds pass the limit of 15, while 1
        // second leaves only the bytes as a reason.
        room.server.advance(bytes.empty() ? 16s : 1s);
        room.listen(room.ann);
        EXPECT_EQ(room.ann.connection, noConnection) << bytes.substr(0, 9);
    }
}

TEST(GameServer, UnseatsPlayersWhoDoNotBuyIn) {
    Room room(anyGame);
    room.ann.buys = false;
    // Leaves Bob one less than the lowest amount, so he can't buy in and must go.
    room.ledger.move("bob", "house", purse - ::multiplayer::leastBuy * tableStake + 1, "loss");
    room.join(room.ann);
    room.join(room.bob);
    room.run(1s);
    for (const Json& amount : {Json(199), Json(2001), Json(-5), Json("200"), Json(200.5)})
        room.send(room.ann, "buy", {{"offer", room.ann.table["buy"]["offer"]}, {"amount", amount}});
    room.send(room.ann, "buy", {{"offer", 99}, {"amount", 200}});
    room.run(31s);
    // Five, not six: the request that names another offer is dropped without a refusal.
    EXPECT_EQ(room.count(room.ann, "refused"), 5);
    EXPECT_EQ(room.ann.heard.back(), "unseated");
    EXPECT_EQ(room.bob.heard.back(), "mustquit");
    EXPECT_EQ(room.ledger.balance("ann"), purse);
}

// The device may have been too busy to show the question until now.
TEST(GameServer, GivesPlayersTheirTimeToBuyInAgainWhenTheirDeviceWakesUp) {
    Room room(anyGame);
    room.ann.buys = false;
    room.join(room.ann);
    room.run(25s);
    // `look` starts her time anew: 25 seconds after it she still has her seat, and after 31 she
    // has lost it. Without it she would be unseated during the second run. The pings of `run` have
    // no such effect.
    room.send(room.ann, "look", {});
    room.run(25s);
    EXPECT_EQ(room.count(room.ann, "unseated"), 0);
    room.run(6s);
    EXPECT_EQ(room.count(room.ann, "unseated"), 1);
}

TEST(GameServer, LimitsLossesToTheDeposits) {
    const std::vector<Deal::Player> players{{1, 100}, {2, 100}, {3, 100}, {4, 31}};
    // The fourth player has 31, so he loses 31 instead of 40. The winners share 20 + 31 = 51 in
    // proportion to 30 and 30, which gives 25 each, and the odd one goes to the first.
    EXPECT_EQ(withinDeposits({30, 30, -20, -40}, players), (Round::Incomes{26, 25, -20, -31}));
    EXPECT_EQ(withinDeposits({10, 0, 0, -10}, players), (Round::Incomes{10, 0, 0, -10}));
}
}  // namespace
}  // namespace standin::multiplayer
