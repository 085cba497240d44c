// Tests the client's connection to the stand-in's game server over real sockets.
#include "engine/display/Stage.h"
#include "engine/net/Connection.h"
#include "operator/Operator.h"

#include <gtest/gtest.h>

#include <thread>

namespace {

using standin::Json;
using standin::multiplayer::GameServer;

// Runs a stage for the clients and a server with an open game port. The server's clock is turned
// by hand, so real time passes only where a test sleeps.
struct Sockets : testing::Test {
    // One client's end of a connection, which keeps all that it hears and counts the breaks. The
    // handlers hold its address, so it must not be copied or moved.
    struct Peer {
        Peer(Stage& stage, int port) : connection(stage.root().scope(), {"127.0.0.1", port}) {
            connection.received.connect(stage.root().scope(),
                                        [this](std::string_view text) { heard.push_back(Json::parse(text)); });
            connection.broken.connect(stage.root().scope(), [this] { ++breaks; });
        }
        bool hasHeard(const char* event) const {
            return std::ranges::any_of(heard, [&](const Json& one) { return one.at("event") == event; });
        }

        Connection connection;
        std::vector<Json> heard;
        int breaks = 0;
    };

    // Opens a session and gets a ticket straight from the game server. A ticket admits only once,
    // so each player needs a call of his own.
    std::string joinOf(const std::string& user) {
        const GameServer::Admission admission{
            {user, user, "player " + user}, server.openSession(user), "p2p_bigdig_multiplayer", 1, 10};
        std::string ticket;
        server.withGameServer([&](GameServer& games, auto now) { ticket = games.ticketFor(admission, now); });
        return Json{{"event", "join"}, {"data", {{"ticket", ticket}}}}.dump();
    }

    // Lets the stage tick and sleeps a millisecond after each tick, up to 30,000 times, so a
    // failure takes at least half a minute. The last check decides the result.
    bool comes(const std::function<bool()>& awaited) {
        for (int tries = 0; tries < 30'000 && !awaited(); ++tries) {
            stage.tick();
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
        }
        return awaited();
    }

    Stage stage;
    standin::Operator server{{.clock = standin::Clock::Turned::byHand, .opensGamePort = true}};
};

TEST_F(Sockets, SeatTwoPeopleAtOneTableAndNobodyByAUsedTicket) {
    Peer mira(stage, server.gamePort()), linh(stage, server.gamePort()), thief(stage, server.gamePort());
    const std::string join = joinOf("mira");
    // Two messages go out in one piece, and the server has to part them at the line break.
    mira.connection.send(join + "\n" + R"({"event": "ping"})");
    ASSERT_TRUE(comes([&] { return mira.hasHeard("pong"); }));
    linh.connection.send(joinOf("linh"));
    thief.connection.send(join);
    ASSERT_TRUE(comes([&] { return linh.hasHeard("user_join") && thief.breaks > 0; }));
    EXPECT_NE(linh.heard.back().dump().find(R"("name":"mira")"), std::string::npos);
    EXPECT_TRUE(thief.hasHeard("on_error"));
    linh.connection.close();
    EXPECT_TRUE(comes([&] { return mira.hasHeard("broadcast_quit"); }));
    // Only the used ticket leads to a break. Closing one's own connection doesn't count as one.
    EXPECT_EQ(mira.breaks + linh.breaks + thief.breaks, 1);
}

TEST_F(Sockets, ReportABreakAfterAnOverlongLineAndAtADeadPort) {
    Peer talker(stage, server.gamePort()), lost(stage, 1);
    talker.connection.send(std::string(GameServer::longestLine + 1, ' '));
    // A failed dial isn't reported at once, but during a later tick, when the handlers are
    // connected.
    EXPECT_EQ(lost.breaks, 0);
    EXPECT_TRUE(comes([&] { return talker.breaks == 1 && lost.breaks == 1; }));
}

TEST_F(Sockets, JoinThePiecesOfALine) {
    struct Trickle : Connection::Wire {
        std::string rest = "\"a\"\n\"b\"\n\"unfinished";
        bool write(std::string&) override { return true; }
        // Gives three characters at a time: first "a" with its quotes, then a line break with half
        // of "b". It returns false with the last piece, which ends the connection.
        bool read(std::string& come) override { return come += rest.substr(0, 3), !rest.erase(0, 3).empty(); }
    };
    Connection::dial = [](const Connection::Address&) { return std::make_unique<Trickle>(); };
    Peer peer(stage, 0);
    // The dial is shared by all connections, so it is put back as soon as the peer has used it.
    Connection::dial = {};
    stage.runTicks(20);
    // The last line never gets its line break, so it is dropped and not heard as a message.
    EXPECT_EQ(peer.heard, (std::vector<Json>{"a", "b"}));
    EXPECT_EQ(peer.breaks, 1);
}

}  // namespace
