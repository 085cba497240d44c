// Tests tables while the game server's messages are damaged or missing. The player must always be able to leave, and
// must see the true state of the table.
#include "client/screens/multiplayer/ServerTable.h"
#include "client/widget/fishing/Sea.h"
#include "client/widget/multiplayer/Countdown.h"
#include "operator/multiplayer/GameServer.h"
#include "records/Brand.h"
#include "tour/reading.h"
#include "tour/tiles.h"

#include <gtest/gtest.h>

#include <atomic>
#include <sstream>

namespace {

bool enters(World& world, const std::string& brand, const char* game) {
    world.login("mira", "mira888");
    const bool inLobby = world.runUntil([&] { return world.screen() == brandOf(brand).lobbyId; }, 30);
    world.run(1);
    return inLobby && enterByTile(world, game);
}

bool isAskedToBuyIn(World& world, const std::string& brand, const char* game) {
    return enters(world, brand, game) &&
           world.runUntil([&] { return world.find<multiplayer::BuyIn>() != nullptr; }, 30);
}

bool sitsDown(World& world, const std::string& brand, const char* game) {
    const bool asked = isAskedToBuyIn(world, brand, game);
    world.run(0.5);  // at first the question takes no touch
    return asked && world.tap(multiplayer::translate("sitdown"));
}

// Changes the game server's messages from now on, before the client gets them.
void editNews(World& world, std::function<void(Json& message)> edit) {
    world.connections.editServerLines = [edit = std::move(edit)](std::string& lines) {
        std::istringstream messages(std::exchange(lines, {}));
        for (std::string text; std::getline(messages, text);) {
            Json message = Json::parse(text);
            edit(message);
            lines += message.dump() + '\n';
        }
    };
}

// Another player, who sits down at the table of the client's player.
class Neighbour {
public:
    Neighbour(World& world, const char* game, const Json& table) : world(world), table(table) {
        const std::string session = world.server.openSession("linh");
        std::string ticket;
        world.server.withGameServer([&](standin::multiplayer::GameServer& games, auto now) {
            connection = games.opened(now);
            ticket = games.ticketFor(
                {{"linh", "Linh", "player linh", 5}, session, game, table.at("tableid"), table.at("stake")}, now);
        });
        send(multiplayer::ask::join, {{"ticket", ticket}});
    }

    void send(std::string_view event, const Json& data) {
        world.server.withGameServer([&](standin::multiplayer::GameServer& games, auto now) {
            games.received(connection, Json{{"event", event}, {"data", data}}.dump() + "\n", now);
        });
    }

    void buyIn(int seat) {
        const Json& offer = table.at("buy");
        send(multiplayer::ask::buy,
             {{"offer", offer.at("offer").get<int>() + 1}, {"amount", offer.at("minbuy")}, {"seatindex", seat}});
    }

private:
    World& world;
    const Json table;
    int connection = 0;
};

TEST(DamagedTable, CanBeLeft) {
    const struct {
        const char *name, *game, *path;
        Json value;
    } cases[] = {
        {"he plays, though no hand has begun", "casino_doudizhu_multiplayer", "/playing", true},
        {"the same where he can't leave a hand", "p2p_gaple_multiplayer", "/playing", true},
        {"he may bet more stakes than there are buttons", "p2p_thebull_multiplayer", "/legal/maxbet", largestNumber},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Stage stage;
        const std::string brand = brandListing(c.game);
        World world(stage, brand, World::Media::blank);
        bool damaged = false;
        editNews(world, [&](Json& message) {
            const Json::json_pointer path("/data/table" + std::string(c.path));
            if (!message.contains(path)) return;
            message[path] = c.value;
            damaged = true;
        });
        ASSERT_TRUE(sitsDown(world, brand, c.game));
        ASSERT_TRUE(world.runUntil([&] { return damaged; }, 60));
        world.run(0.3);

        EXPECT_TRUE(world.tapPicture(multiplayer::backButton.key));
        world.run(0.3);
        EXPECT_TRUE(world.tap(multiplayer::translate("leave")));
        world.run(0.5);
        EXPECT_EQ(world.screen(), brandOf(brand).lobbyId);
    }
}

// Taps just as the question comes up, which must not answer the question, and then once more, which must.
void expectNoHastyAnswer(World& world) {
    const auto asked = [&] { return world.find<multiplayer::BuyIn>() != nullptr; };
    world.stage.press(middleOf(*labelled(world, multiplayer::translate("sitdown"))));
    world.run(0.1);
    world.stage.release();
    world.run(0.5);
    EXPECT_TRUE(asked());
    EXPECT_TRUE(world.tap(multiplayer::translate("sitdown")));
    EXPECT_TRUE(world.runUntil([&] { return !asked(); }, 3));
}

TEST(OfferToBuyIn, IsNotAcceptedByAHastyTap) {
    for (const char* game : {"fishing_castrevel2_multiplayer", "casino_doudizhu_multiplayer"}) {
        SCOPED_TRACE(game);
        Stage stage;
        World world(stage, brandListing(game), World::Media::blank);
        ASSERT_TRUE(isAskedToBuyIn(world, brandListing(game), game));
        expectNoHastyAnswer(world);
        EXPECT_GT(world.deposits(), 0);
    }
}

TEST(OfferOfTheBank, IsNotAcceptedByAHastyTap) {
    constexpr const char* game = "casino_groupbull_multiplayer";
    Stage stage;
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(isAskedToBuyIn(world, brandListing(game), game));
    world.run(0.5);
    const auto& table = *world.find<multiplayer::ServerTable>();
    world.tap(world.written(numberOf(field(table.shownTable(), "buy", "maxbuy"))));
    world.run(0.1);
    ASSERT_TRUE(world.tap(multiplayer::translate("sitdown")));
    ASSERT_TRUE(world.runUntil([&] { return table.shownTable().contains("legal"); }, 100));
    world.stage.press(middleOf(*labelled(world, multiplayer::translate("apply"))));
    world.stage.release();
    ASSERT_TRUE(world.runUntil([&] { return world.find<multiplayer::BuyIn>() != nullptr; }, 900));
    expectNoHastyAnswer(world);
}

// After each event the screen builds the whole table anew, but a control that a finger touches must stay where it is.
TEST(EventAtATable, MovesNoControlUnderAFinger) {
    const struct {
        const char *name, *game;
        // The picture that the finger touches; empty: the table doesn't show it yet.
        std::string (*picture)(const Json& table);
        bool (*done)(const World&);
    } cases[] = {
        {"a free seat", "p2p_domino_multiplayer", [](const Json&) { return std::string(multiplayer::emptySeat.key); },
         [](const World& world) { return world.find<multiplayer::BuyIn>() != nullptr; }},
        {"a tile that fits", "p2p_gaple_multiplayer",
         [](const Json& table) {
             const Json& moves = field(table, "legal", "operate");
             return moves.empty() ? "" : textOf(moves.front().at("card"));
         },
         [](const World& world) { return !world.find<multiplayer::ServerTable>()->shownTable().contains("legal"); }},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Stage stage;
        World world(stage, brandListing(c.game), World::Media::blank);
        ASSERT_TRUE(enters(world, brandListing(c.game), c.game));
        const auto table = [&]() -> const Json& { return world.find<multiplayer::ServerTable>()->shownTable(); };
        Point at;
        const auto comes = [&] {
            for (const char* step : {"sitdown", "ready"}) world.tap(multiplayer::translate(step));
            return world.shows(c.picture(table()), [&](const Node& held) { return at = middleOf(held), true; });
        };
        ASSERT_TRUE(world.runUntil(comes, 60));
        stage.press(at);
        world.run(0.1);
        for (int times = 0; times < 2; ++times) Neighbour(world, c.game, table());
        world.run(1);
        stage.release();
        EXPECT_TRUE(world.runUntil([&] { return c.done(world); }, 3));
    }
}

// A player who leaves during a hand loses his bet, so he is asked in other words than between two hands.
TEST(LeavingATable, NeedsAnotherConfirmationOnceAHandHasBegun) {
    Stage stage;
    const char* game = "casino_texas_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(sitsDown(world, brandListing(game), game));
    const auto asks = [&](const char* question) { return world.sees(multiplayer::translate(question)); };
    EXPECT_TRUE(world.tapPicture(multiplayer::backButton.key));
    world.run(0.3);
    EXPECT_TRUE(asks("ask_leave"));
    const auto* table = world.find<multiplayer::ServerTable>();
    ASSERT_TRUE(world.runUntil([&] { return table->shownTable().at("playing") == true; }, 60));
    world.run(0.1);
    EXPECT_TRUE(asks("ask_leave_hand"));
    EXPECT_FALSE(world.tap(multiplayer::translate("leave")));  // this tap was meant for the former question
    ASSERT_TRUE(world.runUntil([&] { return table->shownTable().at("playing") == false; }, 600));
    EXPECT_TRUE(world.tap(multiplayer::translate("leave")));
    world.run(0.5);
    EXPECT_EQ(world.screen(), brandOf(brandListing(game)).lobbyId);
}

// BACK is switched off while the player has a bet, and works again by itself.
TEST(LeavingATable, IsPossibleForAPlayerWhoHasTappedBackSinceBeforeTheEndOfTheHand) {
    Stage stage;
    const char* game = "casino_groupbull_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(sitsDown(world, brandListing(game), game));
    const auto* table = world.find<multiplayer::ServerTable>();
    ASSERT_TRUE(world.runUntil([&] { return table->shownTable().contains("legal"); }, 300));
    world.run(1);
    ASSERT_TRUE(world.tapPicture("zone/2"));
    world.run(1);
    Point back;
    ASSERT_TRUE(
        world.shows(multiplayer::backButton.key, [&](const Node& node) { return back = middleOf(node), true; }));
    for (int taps = 0; taps < 200 && !world.sees(multiplayer::translate("ask_leave")); ++taps)
        world.tapOn(back, 1, 0.3);
    EXPECT_TRUE(world.sees(multiplayer::translate("ask_leave")));
}

// If there are several places, the taps go there by turns.
void tapOn(World& world, const std::vector<Point>& places, double apart, double seconds) {
    constexpr double touch = 0.08;
    for (std::size_t tap = 0; double(tap) * apart < seconds; ++tap) {
        world.stage.press(places[tap % places.size()]);
        world.run(touch);
        world.stage.release();
        world.run(apart - touch);
    }
}

// The pictures that take bets stay on the table from one hand to the next.
TEST(RepeatedTapsAtATable, StakeNothingInTheNextHandBeforeThePlayerHasSeenIt) {
    constexpr auto onZones = [](const Json& match, const Json&) {
        Money all = 0;
        for (const Json& zone : listOf(field(match, "betstake", "betzones"))) all += numberOf(zone.at("own"));
        return all;
    };
    const struct {
        const char *name, *game;
        std::vector<std::string_view> pictures;  // the pictures that take bets
        double seconds;                          // until the player can bet on the next hand
        Money (*stake)(const Json& match, const Json& seat);
    } cases[] = {
        {"an animal",
         "p2p_bigsmall_multiplayer",
         {"bigsmall_b"},
         40,
         [](const Json& match, const Json& seat) {
             for (const Json& player : listOf(field(match, "players")))
                 if (player.at("seatindex") == seat) return numberOf(player.at("bettotal"));
             return Money{};
         }},
        {"a zone", "casino_groupbull_multiplayer", {"zone/2"}, 70, onZones},
        {"two zones, with both thumbs", "casino_groupbull_multiplayer", {"zone/1", "zone/2"}, 70, onZones},
    };
    for (const auto& c : cases)
        for (const double apart : {0.2, 0.3, 0.5, 0.7}) {
            SCOPED_TRACE(testing::Message() << c.name << " every " << apart << " s");
            Stage stage;
            World world(stage, brandListing(c.game), World::Media::blank);
            ASSERT_TRUE(sitsDown(world, brandListing(c.game), c.game));
            const auto* table = world.find<multiplayer::ServerTable>();
            ASSERT_TRUE(world.runUntil([&] { return table->shownTable().contains("legal"); }, 300));
            world.run(1);
            std::vector<Point> places;
            for (const std::string_view picture : c.pictures)
                ASSERT_TRUE(
                    world.shows(picture, [&](const Node& node) { return places.push_back(middleOf(node)), true; }));
            int hands = 0;
            bool offers = false, stakes = false;
            std::int64_t offered = 0, soonest = ticksOf(c.seconds);
            world.afterTick = [&] {
                const Json& shown = table->shownTable();
                const bool runs = shown.at("status") == "playing";
                if (!std::exchange(offers, runs && (offers || shown.contains("legal"))) && offers)
                    ++hands, offered = stage.ticker().now();
                const bool now = runs && c.stake(field(shown, "match"), shown.at("seatindex")) > 0;
                if (!std::exchange(stakes, now) && now && hands > 1)
                    soonest = std::min(soonest, stage.ticker().now() - offered);
            };
            tapOn(world, places, apart, c.seconds);
            EXPECT_GT(hands, 1);
            EXPECT_GE(soonest, ticksOf(0.75));
        }
}

// A player who has let his time run out must see the button with which he returns, and may tap it once too often.
TEST(ReturnToATable, IsOfferedInSightAndWhereNoStakeComesNext) {
    for (const char* game : {"p2p_thebull_multiplayer", "p2p_pokergoal_multiplayer", "p2p_13cards_multiplayer"}) {
        SCOPED_TRACE(game);
        Stage stage;
        World world(stage, brandListing(game), World::Media::blank);
        ASSERT_TRUE(sitsDown(world, brandListing(game), game));
        const auto& table = *world.find<multiplayer::ServerTable>();
        const std::string label = multiplayer::translate("imback");
        ASSERT_TRUE(world.runUntil([&] { return world.sees(label); }, 300));
        const Rect place = labelled(world, label)->parent()->bounds(stage.root());
        ASSERT_TRUE(world.runUntil([&] { return table.shownTable().at("status") != "playing"; }, 300));
        EXPECT_FALSE(world.runUntil([&] { return world.shows(multiplayer::incomeBoard.key); }, 4));

        ASSERT_TRUE(world.tap(label));
        ASSERT_TRUE(world.runUntil([&] { return table.shownTable().contains("legal"); }, 300));
        world.run(1);
        const Json turn = table.shownTable().at("turn").at("id");
        for (const double x : {place.x, place.right()}) {
            stage.press({x, place.y + place.height / 2});
            stage.release();
            world.run(0.3);
        }
        EXPECT_TRUE(table.shownTable().contains("legal"));
        EXPECT_EQ(table.shownTable().at("turn").at("id"), turn);
    }
}

TEST(ClockBeforeADeal, DisappearsWhenTheTableOnlyWaitsForThePlayer) {
    Stage stage;
    const char* game = "casino_doudizhu_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(sitsDown(world, brandListing(game), game));
    const auto runs = [&] { return world.find<multiplayer::Countdown>() != nullptr; };
    const auto asked = [&] { return world.sees(multiplayer::translate("continue")); };
    ASSERT_TRUE(world.runUntil(asked, 900));
    EXPECT_TRUE(runs());
    EXPECT_TRUE(world.runUntil([&] { return !runs(); }, 10));
    EXPECT_TRUE(asked());
}

// Players tap by heart, so ALL IN must not come where a smaller raise was.
TEST(ButtonsAtATable, KeepTheirPlacesWhenOneDropsOut) {
    Stage stage;
    const char* game = "casino_texas_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    Money leastRaise = 0;
    editNews(world, [&](Json& message) {
        Json& shown = message["data"]["table"];
        if (!shown.contains("legal") || leastRaise == 0) return;
        shown["legal"] = {{"call", 0}, {"minraise", leastRaise}, {"potraise", 900}, {"maxraise", 900}};
        shown["turn"]["id"] = leastRaise;  // so it is another turn
    });
    ASSERT_TRUE(sitsDown(world, brandListing(game), game));
    const auto* table = world.find<multiplayer::ServerTable>();
    ASSERT_TRUE(world.runUntil([&] { return table->shownTable().contains("legal"); }, 300));
    const auto placeOfAllIn = [&](Money least) {
        leastRaise = least;
        Neighbour(world, game, table->shownTable());  // so the server sends the table once more
        world.run(0.3);
        const Node* button = labelled(world, multiplayer::translate("allin"));
        return button ? middleOf(*button).x : 0;
    };
    const double place = placeOfAllIn(200);
    EXPECT_GT(place, 0);
    EXPECT_EQ(placeOfAllIn(900), place);
}

// The server refuses a move that it has offered, and its refusal is lost on the way.
TEST(UnansweredMove, CanBeRepeated) {
    Stage stage;
    const char* game = "casino_texas_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    editNews(world, [](Json& message) {
        const Json::json_pointer most("/data/table/legal/maxraise");
        if (message.contains(most)) message[most] = largestNumber;
        if (message["event"] == multiplayer::news::refused) message["event"] = multiplayer::news::pong;
    });
    ASSERT_TRUE(sitsDown(world, brandListing(game), game));
    const auto buttonOf = [&](const char* move) {
        return world.find([&](Node& node) {
            const auto* button = dynamic_cast<Button*>(&node);
            return button && button->label() == multiplayer::translate(move);
        });
    };
    ASSERT_TRUE(world.runUntil([&] { return buttonOf("allin"); }, 300));
    world.run(0.5);
    EXPECT_TRUE(stage.tap(*buttonOf("allin")));
    world.run(0.5);
    EXPECT_FALSE(buttonOf("fold"));
    ASSERT_TRUE(world.runUntil([&] { return buttonOf("fold"); }, 3));
    EXPECT_TRUE(stage.tap(*buttonOf("fold")));
    world.run(0.5);
    EXPECT_FALSE(world.find<multiplayer::ServerTable>()->shownTable().contains("legal"));
}

// Beneath the button that closes the rules lie buttons that bet. Beneath the record of past results, which any tap
// closes, lie areas to bet on.
TEST(RulesAndRecord, PlaceNoBetWhenTappedAwayRepeatedly) {
    const struct {
        const char *name, *game, *path;  // `path`: the field of the table that a bet would change
        std::function<bool(World&)> open;
        std::function<Point(World&)> close;
    } cases[] = {
        {"the rules", "p2p_thebull_multiplayer", "/legal",
         [](World& world) { return world.tapPicture(multiplayer::rulesButton.key); },
         [](World& world) { return middleOf(*labelled(world, multiplayer::translate("close"))); }},
        {"the record", "casino_groupbull_multiplayer", "/match/betstake/betzones/1/own",
         [](World& world) { return world.tap(multiplayer::translate("record")); },
         [](World&) {
             return Point{364, 298};
         }},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Stage stage;
        World world(stage, brandListing(c.game), World::Media::blank);
        ASSERT_TRUE(sitsDown(world, brandListing(c.game), c.game));
        const auto* table = world.find<multiplayer::ServerTable>();
        ASSERT_TRUE(table && world.runUntil([&] { return table->shownTable().contains("legal"); }, 300));
        const Json::json_pointer path(c.path);
        const Json before = table->shownTable().at(path);
        world.run(0.2);
        EXPECT_TRUE(c.open(world));
        world.run(0.3);
        const Point at = c.close(world);
        world.tapTwice(at);
        tapOn(world, {at}, 0.2, 0.2);
        EXPECT_EQ(table->shownTable().value(path, Json()), before);
    }
}

TEST(ButtonOfReturningPlayers, RaisesNothingForASecondTap) {
    Stage stage;
    const char* game = "p2p_domino_multiplayer";
    const std::string brand = brandListing(game);
    World world(stage, brand, World::Media::blank);
    ASSERT_TRUE(enters(world, brand, game));
    ASSERT_TRUE(world.runUntil([&] { return world.shows(multiplayer::emptySeat.key); }, 30));
    world.run(0.5);
    EXPECT_TRUE(world.tapPicture(multiplayer::emptySeat.key));
    world.run(0.3);
    EXPECT_TRUE(world.tap(multiplayer::translate("sitdown")));
    const auto* table = world.find<multiplayer::ServerTable>();
    const auto label = [&] { return labelled(world, multiplayer::translate("imback")); };
    const auto hisTurn = [&] { return table->shownTable().contains("legal"); };
    ASSERT_TRUE(world.runUntil([&] { return label() && hisTurn(); }, 600));
    world.tapTwice(middleOf(*label()));
    EXPECT_FALSE(label());
    EXPECT_TRUE(hisTurn());
}

// The others begin the next hand, so the result of the last one has gone when he comes back.
TEST(AbsentPlayer, SeesWhatHandsHaveBroughtHim) {
    Stage stage;
    const char* game = "casino_mahjongmy_multiplayer";
    const std::string brand = brandListing(game);
    World world(stage, brand, World::Media::blank);
    ASSERT_TRUE(isAskedToBuyIn(world, brand, game));
    world.run(0.5);
    const auto* table = world.find<multiplayer::ServerTable>();
    Neighbour other(world, game, table->shownTable());
    other.buyIn(2);
    ASSERT_TRUE(world.tap(multiplayer::translate("sitdown")));
    world.run(1);
    const Money before = world.deposits();
    const auto othersPlay = [&] {
        const Json& shown = table->shownTable();
        return shown.at("status") == "playing" && shown.at("playing") == false && world.deposits() != before;
    };
    for (int seconds = 0; seconds < 3000 && !othersPlay(); ++seconds) {
        world.run(1);
        for (const char* event : {"ping", "ready"}) other.send(event, {});
    }
    ASSERT_TRUE(othersPlay());
    world.run(1);
    const Money income = world.deposits() - before;
    EXPECT_TRUE(world.sees((income > 0 ? "+" : "") + world.written(income))) << income;
}

TEST(TakenSeat, LetsThePlayerChooseAnother) {
    Stage stage;
    const char* game = "p2p_domino_multiplayer";
    const std::string brand = brandListing(game);
    World world(stage, brand, World::Media::blank);
    ASSERT_TRUE(enters(world, brand, game));
    const auto choosesSeat = [&] {
        const bool chosen = world.tapPicture(multiplayer::emptySeat.key);
        world.run(0.3);
        return chosen && world.find<multiplayer::BuyIn>();
    };
    ASSERT_TRUE(world.runUntil([&] { return world.shows(multiplayer::emptySeat.key); }, 30));
    world.run(0.5);
    ASSERT_TRUE(choosesSeat());

    const auto* table = world.find<multiplayer::ServerTable>();
    const Json seen = table->shownTable();
    Neighbour neighbour(world, game, seen);
    for (int seat = 1; seat <= 6; ++seat)
        if (std::ranges::none_of(seen.at("seats"), [&](const Json& one) { return one.at("seatindex") == seat; }))
            neighbour.buyIn(seat);
    world.run(0.5);
    ASSERT_EQ(world.deposits(), 0);
    ASSERT_TRUE(world.tap(multiplayer::translate("sitdown")));
    world.run(0.5);
    EXPECT_TRUE(world.tap("OK"));
    world.run(0.5);
    EXPECT_TRUE(choosesSeat());
    EXPECT_TRUE(world.tap(multiplayer::translate("sitdown")));
    world.run(0.5);
    EXPECT_GT(world.deposits(), 0);
}

// At first the power can't be lowered. Beneath its buttons lies the water, where each touch shoots.
TEST(FishingTable, ShootsNothingForATapOnAGreyButton) {
    Stage stage;
    const char* game = "fishing_castrevel2_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(sitsDown(world, brandListing(game), game));
    world.run(1);
    const int seat = world.find<multiplayer::ServerTable>()->shownTable().at("seatindex");
    const auto shots = [&] { return world.find<multiplayer::fishing::Sea>()->shotsInFlight(seat); };
    const Point less = middleOf(*labelled(world, "−"));
    world.tapOn(less, 1, 0.2);
    EXPECT_EQ(shots(), 0);
    world.tapOn({less.x, less.y - 100}, 1, 0.2);
    EXPECT_EQ(shots(), 1);
}

// When a player comes back to the table, the server has forgotten the player's shots, and never reports how they end.
TEST(FishingTable, RemovesTheShotsOfAPlayerWhoComesBack) {
    Stage stage;
    const char* game = "fishing_castrevel2_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(isAskedToBuyIn(world, brandListing(game), game));
    const auto* table = world.find<multiplayer::ServerTable>();
    const Json seen = table->shownTable();
    Neighbour neighbour(world, game, seen);
    neighbour.buyIn(0);
    for (int shot = 1; shot <= 3; ++shot)
        neighbour.send(multiplayer::ask::shoot, {{"shot", shot}, {"angle", 0.5}, {"power", 5}});
    world.run(0.3);
    const Json seats = table->shownTable().at("seats");
    const auto his = std::ranges::find_if(seats, [](const Json& one) { return one.at("name") == "Linh"; });
    ASSERT_TRUE(his != seats.end());
    const auto flying = [&] { return world.find<multiplayer::fishing::Sea>()->shotsInFlight(his->at("seatindex")); };
    EXPECT_EQ(flying(), 3);
    Neighbour(world, game, seen);
    world.run(0.3);
    EXPECT_EQ(flying(), 0);
}

// A message that arrived while the device slept gives more time than is really left.
TEST(SleepAtATable, KeepsTheTimeLeftRight) {
    Stage stage;
    const char* game = "casino_texas_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(sitsDown(world, brandListing(game), game));
    const auto* table = world.find<multiplayer::ServerTable>();
    const auto now = [&] { return world.server.clock().now().count(); };
    std::int64_t ends = 0;  // the server's time at which the turn ends
    world.connections.editServerLines = [&](std::string& lines) {
        std::istringstream messages(lines);
        for (std::string text; std::getline(messages, text);)
            if (const Json message = Json::parse(text); message["data"].contains("table"))
                ends = now() + message["data"]["table"]["turn"]["left"].get<std::int64_t>();
    };
    ASSERT_TRUE(world.runUntil([&] { return table->shownTable().at("playing") == true; }, 60));
    world.stall(8);
    world.run(0.1);
    EXPECT_NEAR(double(table->shownTable().at("turn").at("left").get<std::int64_t>()), double(ends - now()), 200);
}

TEST(SleepAtATable, KeepsTheTimeRightThatBeganMeanwhile) {
    const struct {
        const char *name, *game;
        std::string_view event;
        const char* path;
        int seconds;
    } cases[] = {
        {"to buy in", "casino_texas_multiplayer", multiplayer::news::seated, "/data/table/buy/timeout", 30},
        {"to bet", "casino_groupbull_multiplayer", multiplayer::news::placeBet, "/data/table/turn/left", 15},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Stage stage;
        const std::string brand = brandListing(c.game);
        World world(stage, brand, World::Media::blank);
        bool slept = false;
        editNews(world, [&](Json& message) {
            if (slept || message["event"] != c.event) return;
            Json& left = message[Json::json_pointer(c.path)];
            left = left.get<int>() + 8000;
            stage.ticker().drop(8);
            slept = true;
        });
        ASSERT_TRUE(isAskedToBuyIn(world, brand, c.game));
        world.run(0.5);
        if (!slept) world.tap(multiplayer::translate("sitdown"));
        ASSERT_TRUE(world.runUntil([&] { return slept; }, 60));
        world.run(0.5);
        const auto* clock = world.find<multiplayer::Countdown>();
        ASSERT_TRUE(clock);
        EXPECT_LE(std::stoi(textsIn(*clock).front()), c.seconds);
    }
}

// When the device wakes up, it may get messages about a hand that has ended in the meantime.
TEST(SleepAtATable, AsksForNoFurtherHand) {
    Stage stage;
    const char* game = "p2p_gaple_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    bool dealt = false;
    world.connections.editServerLines = [&](std::string& lines) {
        std::istringstream messages(std::exchange(lines, {}));
        for (std::string text; std::getline(messages, text); lines += text + '\n') {
            Json message = Json::parse(text);
            dealt |= message["event"] == multiplayer::news::deal;
            if (message["event"] != multiplayer::news::bought) continue;
            message["data"]["table"].update({{"status", "playing"}, {"playing", true}, {"turn", {{"id", 1}}}});
            text = message.dump();
            stage.ticker().drop(8);
        }
    };
    ASSERT_TRUE(sitsDown(world, brandListing(game), game));
    world.run(30);
    EXPECT_FALSE(dealt);
}

TEST(RefusedMove, IsReportedWhileTheCardsAreDealt) {
    Stage stage;
    const char* game = "casino_doudizhu_multiplayer";
    const std::string brand = brandListing(game);
    World world(stage, brand, World::Media::blank);
    bool refused = false;
    world.connections.editServerLines = [&](std::string& lines) {
        std::istringstream messages(lines);
        for (std::string text; std::getline(messages, text);) {
            Json message = Json::parse(text);
            if (refused || message["event"] != multiplayer::news::deal) continue;
            message["event"] = multiplayer::news::refused;
            message["data"]["error"] = "invalid_action";
            lines += message.dump() + '\n';
            refused = true;
        }
    };
    ASSERT_TRUE(sitsDown(world, brand, game));
    ASSERT_TRUE(world.runUntil([&] { return refused; }, 60));
    world.run(0.3);
    EXPECT_TRUE(world.sees(errorText("invalid_action")));
}

TEST(FloodOfMessages, EndsTheTableBeforeItFillsTheMemory) {
    Stage stage;
    const char* game = "casino_doudizhu_multiplayer";
    const std::string brand = brandListing(game);
    World world(stage, brand, World::Media::blank);
    ASSERT_TRUE(sitsDown(world, brand, game));
    world.connections.editServerLines = [](std::string& lines) {
        const std::string once = lines;
        for (int i = 0; i < 300; ++i) lines += once;
    };
    EXPECT_TRUE(world.runUntil([&] { return world.screen() == brandOf(brand).lobbyId; }, 60));
}

// The money that a player had at the table comes back to the balance a moment after the player has left.
TEST(LeftTable, AddsTheDepositToTheShownBalanceSoon) {
    for (const std::string brand : {"pellory", "tolvane_my_kiosk"}) {
        SCOPED_TRACE(brand);
        Stage stage;
        const char* game = "casino_texas_multiplayer";
        World world(stage, brand, World::Media::blank);
        world.server.follow({.action = "login", .edit = [](Json& reply) { reply["interval"] = 60'000; }});
        ASSERT_TRUE(sitsDown(world, brand, game));
        world.run(65);
        world.tapPicture(multiplayer::backButton.key);
        world.run(0.3);
        EXPECT_TRUE(world.tap(multiplayer::translate("leave")));
        EXPECT_TRUE(world.runUntil(
            [&] { return world.deposits() == 0 && world.balanceShown() == world.written(world.balance(game)); }, 10));
    }
}

// The server calls nobody out of a hand, but a hand may have been dealt after the server sent its call to the treasure
// box.
TEST(TableInAHand, DelaysACallToATreasureBox) {
    Stage stage;
    const char* game = "casino_texas_multiplayer";
    World world(stage, "pellory", World::Media::blank);
    ASSERT_TRUE(sitsDown(world, "pellory", game));
    const auto* table = world.find<multiplayer::ServerTable>();
    ASSERT_TRUE(table && world.runUntil([&] { return table->inHand(); }, 300));
    std::atomic<bool> called = false;
    world.server.follow({.action = "mgamemeta", .edit = [&called](Json& reply) {
                             reply["treasurebox"] = "Y";
                             called = true;
                         }});
    ASSERT_TRUE(world.runUntil([&] { return called.load(); }, 20));
    world.run(1);
    EXPECT_EQ(world.screen(), game);

    ASSERT_TRUE(world.runUntil([&] { return !table->inHand(); }, 300));
    world.run(4);
    EXPECT_EQ(world.screen(), game) << "before he has seen how it ended";
    EXPECT_TRUE(world.runUntil([&] { return world.screen() != game; }, 60));
}

TEST(TableInAHand, LetsTheClientEndWhileACallToATreasureBoxWaits) {
    Stage stage;
    const char* game = "casino_texas_multiplayer";
    World world(stage, "pellory", World::Media::blank);
    ASSERT_TRUE(sitsDown(world, "pellory", game));
    const auto* table = world.find<multiplayer::ServerTable>();
    world.server.follow({.action = "mgamemeta", .times = 100, .edit = [](Json& reply) { reply["treasurebox"] = "Y"; }});
    ASSERT_TRUE(table && world.runUntil([&] { return table->inHand(); }, 300));
    ASSERT_TRUE(world.runUntil([&] { return !table->inHand(); }, 300));
    world.run(1);
    EXPECT_EQ(world.screen(), game);
    world.restart();
}

TEST(TableOfAnEndedSession, LeadsToTheLoginWithOneMessage) {
    Stage stage;
    World world(stage, "pellory", World::Media::blank);
    ASSERT_TRUE(sitsDown(world, "pellory", "casino_texas_multiplayer"));
    world.run(10);
    ASSERT_GT(world.deposits(), 0);
    world.server.openSession("mira");
    world.run(10);
    EXPECT_TRUE(world.sees(errorText("deposit_kept")));
    EXPECT_TRUE(world.tap("OK"));
    world.run(1);
    EXPECT_EQ(world.screen(), brandOf("pellory").loginId);
    EXPECT_FALSE(world.tap("OK"));
}

TEST(UnansweredMove, ShowsThatThePlayerWaits) {
    Stage stage;
    const char* game = "casino_texas_multiplayer";
    const std::string brand = brandListing(game);
    World world(stage, brand, World::Media::blank);
    ASSERT_TRUE(sitsDown(world, brand, game));
    const auto* table = world.find<multiplayer::ServerTable>();
    ASSERT_TRUE(table && world.runUntil([&] { return table->shownTable().contains("legal"); }, 300));
    world.run(5);
    world.connections.editServerLines = [](std::string& lines) { lines.clear(); };
    ASSERT_TRUE(world.tap(multiplayer::translate("fold")));
    world.run(1);
    EXPECT_FALSE(world.showsWaiting());
    world.run(2);
    EXPECT_TRUE(world.showsWaiting());
}

}  // namespace
