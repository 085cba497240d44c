// Feeds damaged replies, and damaged messages of the game server, to all code that reads them.
//
//     fuzz_replies SECONDS FILE
//
// Each line of the file is a game's id, or "lobby", and a message from its server. The messages are read first as they
// are, and then damaged, until the time is over. The latest message stays in the working folder as fuzz.txt, so that
// `fuzz_replies 0 fuzz.txt` repeats a crash.
#include "client/parameters/lobbyInfo.h"
#include "client/Screen.h"
#include "client/screens/banker/replies.h"
#include "client/screens/board/replies.h"
#include "client/screens/casino/replies.h"
#include "client/screens/poker/replies.h"
#include "client/testing/ClientForTest.h"
#include "client/util/LobbyNews.h"
#include "client/widget/lobby/GameIconItem.h"
#include "client/widget/lobby/TableDirectory.h"
#include "client/widget/slot/replies.h"
#include "engine/log.h"
#include "engine/net/Connection.h"
#include "engine/testing/damage.h"
#include "engine/testing/fuzz.h"
#include "records/catalogue.h"
#include "records/multiplayer/MultiplayerSpec.h"

#include <algorithm>
#include <fstream>
#include <iostream>

void logLine(std::string_view) {}  // replaces the engine's function: nobody would read a million lines

namespace {

constexpr char latestMessageFile[] = "fuzz.txt";

struct Line {
    std::string game, message;
};

void readLobby(const Json& reply) {
    lobbyInfo.setPasswordPattern(LobbyNews(reply).passwordPattern);
    (void)lobbyInfo.allowsPassword("mira888");
    static GameMeters jackpots{5};
    GameIconItem::listed(LobbyNews(reply).games.value_or(std::vector<GameEntry>()), jackpots);
    std::vector<GameTable> tables;
    Fields{reply}("gametable", tables);
}

void read(const slots::SlotSpec& spec, const Json& reply) {
    static std::map<std::string_view, slots::Setup> opened;
    if (const auto setup = decodeSetup(reply, spec)) opened[spec.id] = *setup;
    if (opened.contains(spec.id)) decodeDraw(reply, spec, opened[spec.id]);
}

void read(const tables::TableSpec& spec, const Json& reply) {
    tables::decodeInit(spec, reply);
    tables::decodeDraw(spec, reply);
    tables::decodePoll(reply);
    tables::decodePlaced(reply);
}

void read(const boards::BoardSpec& spec, const Json& reply) {
    boards::readSetup(spec, reply);
    boards::readOffer(spec, reply);
    boards::readDraw(spec, reply);
    boards::readLast(spec, reply);
    boards::readSharedBets(reply);
    boards::readHistory(reply);
}

void read(const poker::PokerSpec& spec, const Json& reply) {
    poker::setupOf(spec, reply);
    poker::dealtOf(spec, reply, 0);
    poker::drawnOf(spec, reply);
    poker::stakedOf(spec, reply);
    poker::guessedOf(spec, reply);
}

void read(const banker::BankerSpec& spec, const Json& reply) {
    const banker::HandIds boxes{"2"};
    banker::mostBetIn(reply);
    banker::drawnOf(spec, reply);
    banker::cardHandsOf(reply, boxes);
    banker::openCardOf(reply);
    banker::cardDrawOf(reply, boxes);
    if (const auto* domino = std::get_if<banker::DominoSpec>(&spec.game)) {
        banker::tileHandsOf(*domino, reply, boxes, {});
        banker::tileDrawOf(*domino, reply, boxes);
    }
}

// Does nothing for the lottery, whose replies only its screen can read.
template <class Spec>
void read(const Spec&, const Json&) {}

// A connection on which one message arrives.
class OneMessage : public Connection::Wire {
public:
    explicit OneMessage(std::string text) : text(std::move(text)) {}
    bool write(std::string& unsent) override { return unsent.clear(), true; }
    bool read(std::string& come) override { return come += std::exchange(text, {}), true; }

private:
    std::string text;
};

// Only the table itself reads the messages of its game server, so it is opened for each message.
void showTable(ClientForTest& client, std::string_view game, const std::string& message) {
    Connection::dial = [&](const Connection::Address&) { return std::make_unique<OneMessage>(message + "\n"); };
    client.nav.add(std::string(game), makeScreen(game));
    client.nav.show(game);
    client.stage.runFor(1);
    client.nav.clear();
    client.stage.tick();
}

void feed(ClientForTest& client, Line line) {
    std::ranges::replace(line.message, '\n', ' ');
    std::ofstream(latestMessageFile) << line.game << ' ' << line.message << '\n';
    if (multiplayer::find(line.game)) return showTable(client, line.game, line.message);
    const Json reply = parsed(line.message);
    const GameRecord* game = findGame(line.game);
    game ? game->visit([&](const auto& spec) { read(spec, reply); }) : readLobby(reply);
}

// Most damage to single letters makes the whole message unreadable, which tests little. So four times out of five,
// values in the message are damaged instead.
std::string damaged(const Line& line, const Line& other, RandomDamage& chance) {
    if (chance.chance(0.2)) return chance.of(line.message, other.message);
    Json message = Json::parse(line.message);
    for (int faults = 1 + chance.below(3); faults > 0 && !message.empty(); --faults) damage(message, chance);
    return message.dump();
}

}  // namespace

int main(int count, char** arguments) {
    std::vector<Line> all;
    std::ifstream file(count == 3 ? arguments[2] : "");
    for (Line one; std::getline(file >> one.game, one.message); all.push_back(one)) {}
    if (all.empty()) {
        std::cerr << "fuzz_replies SECONDS FILE\n";
        return 2;
    }
    ClientForTest client("tolvane_my_kiosk");
    for (const Line& line : all) feed(client, line);

    const auto feedDamaged = [&](RandomDamage& chance) {
        const Line& line = chance.oneOf(all);
        feed(client, {line.game, damaged(line, chance.oneOf(all), chance)});
    };
    if (!fuzzFor(std::atof(arguments[1]), feedDamaged)) return 1;
    std::remove(latestMessageFile);
}
