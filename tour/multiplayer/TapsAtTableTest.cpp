// Tests at the tables on the game server that a tap does what the player has meant, and nothing else.
#include "client/widget/fishing/Sea.h"
#include "client/widget/multiplayer/Hand.h"
#include "tour/multiplayer/tableTests.h"

#include <gtest/gtest.h>

#include <set>

namespace {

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

// Accepts the offer on a slow line, and then taps these buttons, too. Only the first answer counts, so the player
// mustn't believe that he can still choose another amount or decline.
void expectOneAnswer(World& world, const std::vector<const char*>& others) {
    world.run(1);
    std::string late;
    int answers = 0;
    world.connections.editServerLines = [&](std::string& lines) { late += std::exchange(lines, {}); };
    world.connections.onClientLines = [&](const std::string& lines) { answers += lines.find("ping") == lines.npos; };
    EXPECT_TRUE(world.tap(multiplayer::translate("sitdown")));
    for (const char* other : others) {
        world.run(0.5);
        world.tap(multiplayer::translate(other));
    }
    EXPECT_EQ(answers, 1);
    EXPECT_TRUE(world.find<multiplayer::BuyIn>());
    world.connections.editServerLines = [&](std::string& lines) { lines.insert(0, std::exchange(late, {})); };
    EXPECT_TRUE(world.runUntil([&] { return !world.find<multiplayer::BuyIn>(); }, 5));
}

TEST(OfferToBuyIn, TakesOneAmountHoweverLateTheReply) {
    const char* game = "casino_texas_multiplayer";
    Stage stage;
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(isAskedToBuyIn(world, game));
    expectOneAnswer(world, {"sitdown"});
}

TEST(OfferToBuyIn, IsNotAcceptedByAHastyTap) {
    for (const char* game : {"fishing_castrevel2_multiplayer", "casino_doudizhu_multiplayer"}) {
        SCOPED_TRACE(game);
        Stage stage;
        World world(stage, brandListing(game), World::Media::blank);
        ASSERT_TRUE(isAskedToBuyIn(world, game));
        expectNoHastyAnswer(world);
        EXPECT_GT(world.deposits(), 0);
    }
}

// Enters the game, closes what the lobby has to say, and taps an empty seat.
bool choosesSeat(World& world, const char* game) {
    if (!enters(world, game)) return false;
    while (world.tap("OK")) world.run(1);
    if (!world.runUntil([&] { return world.shows(multiplayer::emptySeat.key); }, 30)) return false;
    world.run(0.5);
    return world.tapPicture(multiplayer::emptySeat.key);
}

// He would sit there all the same, and soon pay for a hand.
TEST(OfferToBuyIn, OfAChosenSeatCantBeClosedOnceAccepted) {
    const char* game = "p2p_domino_multiplayer";
    Stage stage;
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(choosesSeat(world, game));
    expectOneAnswer(world, {"sitdown", "close"});
}

TEST(OfferToBuyIn, GrowsWithATopUp) {
    const char* game = "p2p_domino_multiplayer";
    Stage stage;
    World world(stage, brandListing(game), World::Media::blank);
    const auto offers = [&](Money most) { return labelled(world, world.written(most)) != nullptr; };
    const auto transact = [&](const char* what, Money amount) {
        world.server.transact("mira", {what, amount, world.walletOf(game)});
    };
    transact("withdrawal", 497'000);
    ASSERT_TRUE(choosesSeat(world, game));
    world.run(1);
    EXPECT_TRUE(offers(3'000));
    transact("topup", 100'000);
    EXPECT_TRUE(world.runUntil([&] { return offers(20'000); }, 40));
}

TEST(OfferToBuyIn, CanBeClosedIfTheReplyNeverComes) {
    const char* game = "p2p_domino_multiplayer";
    Stage stage;
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(choosesSeat(world, game));
    world.run(1);
    editNews(world, [](Json& message) { message = {{"event", multiplayer::news::pong}}; });
    ASSERT_TRUE(world.tap(multiplayer::translate("sitdown")));
    EXPECT_TRUE(world.runUntil(
        [&] { return world.tap(multiplayer::translate("close")), !world.find<multiplayer::BuyIn>(); }, 20));
    EXPECT_TRUE(world.find<multiplayer::ServerTable>());
}

// A player of group bull who has applied for the bank, and gets it.
struct OfferOfTheBank : testing::Test {
    static constexpr const char* game = "casino_groupbull_multiplayer";
    Stage stage;
    World world{stage, brandListing(game), World::Media::blank};

    void SetUp() override {
        ASSERT_TRUE(isAskedToBuyIn(world, game));
        world.run(0.5);
        const auto& table = *world.find<multiplayer::ServerTable>();
        world.tap(world.written(numberOf(field(table.shownTable(), "buy", "maxbuy"))));
        world.run(0.1);
        ASSERT_TRUE(world.tap(multiplayer::translate("sitdown")));
        ASSERT_TRUE(getsTurn(world));
        world.tapOn(middleOf(*labelled(world, multiplayer::translate("apply"))), 1, 0);
        ASSERT_TRUE(world.runUntil([&] { return world.find<multiplayer::BuyIn>() != nullptr; }, 900));
    }
};

TEST_F(OfferOfTheBank, IsNotAcceptedByAHastyTap) { expectNoHastyAnswer(world); }

// The bank binds the player for up to ten matches.
TEST_F(OfferOfTheBank, TakesOneAnswerHoweverLateTheReply) { expectOneAnswer(world, {"sitdown", "close"}); }

// After each event the screen builds the whole table anew, but a control that a finger touches must stay where it is.
// The finger slips off it a little.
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
        ASSERT_TRUE(enters(world, c.game));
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
        stage.move({at.x + 35, at.y});
        stage.release();
        EXPECT_TRUE(world.runUntil([&] { return c.done(world); }, 3));
    }
}

// The question says that the hand's result counts, as long as it does: from the first cards until the server folds for
// the player, whose time runs out meanwhile.
TEST(LeavingATable, NeedsAnotherConfirmationOnceItsConsequencesChange) {
    Stage stage;
    const char* game = "casino_texas_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(sitsDown(world, game));
    const auto asks = [&](const char* question) { return labelled(world, multiplayer::translate(question)); };
    EXPECT_TRUE(world.tapPicture(multiplayer::backButton.key));
    world.run(0.3);
    EXPECT_TRUE(asks("ask_leave"));
    const auto* table = world.find<multiplayer::ServerTable>();
    ASSERT_TRUE(world.runUntil([&] { return table->shownTable().at("playing") == true; }, 60));
    world.run(0.1);
    EXPECT_TRUE(asks("ask_leave_hand"));
    EXPECT_FALSE(world.tap(multiplayer::translate("leave")));  // this tap was meant for the former question
    ASSERT_TRUE(world.runUntil([&] { return asks("ask_leave"); }, 60));
    EXPECT_TRUE(table->inHand());
    EXPECT_TRUE(world.tap(multiplayer::translate("leave")));  // this one costs nothing, whatever it was meant for
    world.run(0.5);
    EXPECT_EQ(world.screen(), Enviroment::brand().lobbyId);
}

TEST(LeavingATable, NeedsTheUsualConfirmationUntilThePlayerHasBet) {
    const struct {
        const char* game;
        bool (*bet)(World&);
        bool mayLeaveThen;
    } cases[] = {
        {"p2p_thebull_multiplayer",
         [](World& world) {
             const Json& table = world.find<multiplayer::ServerTable>()->shownTable();
             return world.tap(world.written(numberOf(field(table, "legal", "minbet"))));
         },
         true},
        {"casino_groupbull_multiplayer", [](World& world) { return world.tapPicture("zone/2"); }, false},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.game);
        Stage stage;
        World world(stage, brandListing(c.game), World::Media::blank);
        const auto asks = [&](const char* question) {
            world.tapPicture(multiplayer::backButton.key);
            world.run(0.3);
            return labelled(world, multiplayer::translate(question)) != nullptr;
        };
        ASSERT_TRUE(sitsDown(world, c.game));
        ASSERT_TRUE(getsTurn(world));
        world.run(1);
        EXPECT_TRUE(asks("ask_leave"));
        EXPECT_TRUE(world.tap(multiplayer::translate("stay")));

        std::string late;
        world.connections.editServerLines = [&](std::string& lines) { late += std::exchange(lines, {}); };
        EXPECT_TRUE(c.bet(world));
        EXPECT_TRUE(asks("ask_leave_hand")) << "the bet counts, though the server's reply takes its time";
        EXPECT_TRUE(world.tap(multiplayer::translate("stay")));
        world.connections.editServerLines = [&](std::string& lines) { lines.insert(0, std::exchange(late, {})); };
        EXPECT_TRUE(world.runUntil([&] { return late.empty(); }, 5));
        world.run(0.1);
        EXPECT_EQ(asks("ask_leave_hand"), c.mayLeaveThen);
    }
}

// A player of group bull, whose taps come before the replies to the last ones.
struct QuickBets : testing::Test {
    static constexpr const char* game = "casino_groupbull_multiplayer";
    Stage stage;
    World world{stage, brandListing(game), World::Media::blank};
    Point zone;

    void SetUp() override { ASSERT_TRUE(sitsDown(world, game) && mayBet()); }

    bool mayBet() {
        if (!getsTurn(world)) return false;
        world.run(1);
        return world.shows("zone/2", [&](const Node& node) { return zone = middleOf(node), true; });
    }
};

// The client doesn't know yet that too little is left.
TEST_F(QuickBets, ExceedTheLimitWithoutAnError) {
    world.tapOn(zone, 20, 0);
    world.run(0.3);
    EXPECT_TRUE(world.sees(multiplayer::translate("betAmountBeyondLimit")));
    EXPECT_FALSE(world.sees(errorText("invalid_action")));
}

// After a new bet, the last ones can't be repeated. The reply that says so may come too late.
TEST_F(QuickBets, AreNotRepeatedInVain) {
    world.tapOn(zone, 1, 0.3);
    const auto closed = [&] { return !world.find<multiplayer::ServerTable>()->shownTable().contains("legal"); };
    ASSERT_TRUE(world.runUntil(closed, 60) && mayBet());
    world.tapOn(zone, 1, 0);
    world.tapOn(middleOf(*labelled(world, multiplayer::translate("rebet"))), 1, 0);
    world.run(0.3);
    EXPECT_FALSE(world.sees(multiplayer::translate("betAmountBeyondLimit")));
}

// Many a player chooses his cards while the others play. The first is chosen just before his turn begins, the second by
// a finger that lifts just after, and the third lies close beside the second.
TEST(CardsAtATable, AreChosenByEachTapThoughThePlayersTurnBeginsMeanwhile) {
    Stage stage;
    const char* game = "p2p_bigdig_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(sitsDown(world, game));
    const auto* table = world.find<multiplayer::ServerTable>();
    const auto& hand = *world.find<multiplayer::Hand>();
    const auto waits = [&] { return !hand.cards().empty() && !table->shownTable().contains("legal"); };
    ASSERT_TRUE(world.runUntil(waits, 60));
    world.run(1);
    const std::vector<std::string> cards(hand.cards().begin(), hand.cards().begin() + 3);
    world.tapOn(hand.spotOf(cards[0]), 1, 0.3);
    stage.press(hand.spotOf(cards[1]));
    ASSERT_TRUE(waits());
    ASSERT_TRUE(getsTurn(world));
    stage.release();
    world.run(0.35);
    world.tapOn(hand.spotOf(cards[2]), 1, 0.3);
    EXPECT_EQ(hand.selected(), cards);
}

// BACK is switched off during a hand, and works again by itself.
TEST(LeavingATable, IsPossibleAtTheNextTapForAPlayerWhoHasTappedBackSinceBeforeTheEndOfTheHand) {
    Stage stage;
    const char* game = "casino_doudizhu_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(sitsDown(world, game) && getsTurn(world));
    const auto playing = [&] { return flagOf(field(world.find<multiplayer::ServerTable>()->shownTable(), "playing")); };
    Point back;
    ASSERT_TRUE(
        world.shows(multiplayer::backButton.key, [&](const Node& node) { return back = middleOf(node), true; }));
    ASSERT_TRUE(playing());
    for (int taps = 0; taps < 1000 && playing(); ++taps) world.tapOn(back, 1, 0.5);
    EXPECT_FALSE(world.sees(multiplayer::translate("ask_leave")));
    world.tapOn(back, 1, 0.5);
    EXPECT_TRUE(world.sees(multiplayer::translate("ask_leave")));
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
            ASSERT_TRUE(sitsDown(world, c.game));
            const auto* table = world.find<multiplayer::ServerTable>();
            ASSERT_TRUE(getsTurn(world));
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
            for (std::size_t tap = 0; double(tap) * apart < c.seconds; ++tap)
                world.tapOn(places[tap % places.size()], 1, apart);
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
        ASSERT_TRUE(sitsDown(world, game));
        const auto& table = *world.find<multiplayer::ServerTable>();
        const std::string label = multiplayer::translate("imback");
        ASSERT_TRUE(world.runUntil([&] { return world.sees(label); }, 300));
        const Rect place = labelled(world, label)->parent()->bounds(stage.root());
        ASSERT_TRUE(world.runUntil([&] { return table.shownTable().at("status") != "playing"; }, 300));
        EXPECT_FALSE(world.runUntil([&] { return world.shows(multiplayer::incomeBoard.key); }, 4));

        ASSERT_TRUE(world.tap(label));
        ASSERT_TRUE(getsTurn(world));
        world.run(1);
        const Json turn = table.shownTable().at("turn").at("id");
        for (const double x : {place.x, place.right()}) world.tapOn({x, place.y + place.height / 2}, 1, 0.3);
        EXPECT_TRUE(table.shownTable().contains("legal"));
        EXPECT_EQ(table.shownTable().at("turn").at("id"), turn);
    }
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
    ASSERT_TRUE(sitsDown(world, game));
    const auto* table = world.find<multiplayer::ServerTable>();
    ASSERT_TRUE(getsTurn(world));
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

// A thumb that taps + again and again comes down some millimetres beside it now and then.
TEST(StepsOfARaise, LeadToNoHighBetWhenAThumbMissesThem) {
    Stage stage;
    const char* game = "casino_texas_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(sitsDown(world, game));
    ASSERT_TRUE(getsTurn(world));
    world.run(1);
    const Json& table = world.find<multiplayer::ServerTable>()->shownTable();
    const Money least = numberOf(field(table, "legal", "minraise")), stake = numberOf(table.at("stake"));
    const auto offersToRaiseTo = [&](Money to) {
        return world.sees(multiplayer::translate("raise") + " " + world.written(to));
    };
    const Point more = middleOf(*labelled(world, "+"));
    for (const Point slip : {Point{0, 0}, {-40, 0}, {40, 0}, {0, 0}, {0, 45}}) {
        SCOPED_TRACE(testing::Message() << slip.x << ", " << slip.y);
        world.tapOn({more.x + slip.x, more.y + slip.y}, 1, 0.3);
        ASSERT_TRUE(table.contains("legal"));
        EXPECT_TRUE(offersToRaiseTo(least) || offersToRaiseTo(least + stake));
    }
}

// A quick player taps HINT and LAY. If HINT wasn't heard yet, he would lay the cards in the order in which they came.
TEST(ThirteenCards, CanBeLaidOnceAllAreDealt) {
    Stage stage;
    const char* game = "p2p_13cards_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(sitsDown(world, game));
    ASSERT_TRUE(getsTurn(world));
    const auto lays = [&] {
        world.tap(multiplayer::translate("lay"));
        world.run(0.5);
        return !world.find<multiplayer::ServerTable>()->shownTable().contains("legal");
    };
    world.run(0.4);
    ASSERT_TRUE(world.tap(multiplayer::translate("hint")));  // so that the order is allowed
    EXPECT_FALSE(lays());
    EXPECT_TRUE(lays());
}

TEST(Gaple, RaisesNoTileThatThePlayerHasLaidInTheLastHand) {
    Stage stage;
    const char* game = "p2p_gaple_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    world.server.follow({.module = "table", .times = 2, .outcome = "deck 0_0 0_1 1_1 1_2 2_2 2_3 3_3"});
    ASSERT_TRUE(sitsDown(world, game));
    const auto table = [&]() -> const Json& { return world.find<multiplayer::ServerTable>()->shownTable(); };
    const auto playing = [&] { return flagOf(field(table(), "playing")); };
    const auto begins = [&] { return world.tap(multiplayer::translate("ready")), playing(); };
    std::string laid;
    const auto ends = [&] {
        if (const Json& moves = field(table(), "legal", "operate"); !moves.empty()) {
            laid = moves.front().at("card");
            world.shows(laid, [&](const Node& tile) { return world.tapOn(middleOf(tile), 1, 0.3), true; });
            world.tap("◀");
        }
        return !playing();
    };
    ASSERT_TRUE(world.runUntil(begins, 60) && world.runUntil(ends, 600) && world.runUntil(begins, 60));
    world.run(3);
    std::set<double> heights;
    for (const std::string_view tile : {"0_0", "0_1", "1_1", "1_2", "2_2", "2_3", "3_3"})
        world.shows(tile, [&](const Node& one) { return heights.insert(one.y()), true; });
    EXPECT_EQ(heights.size(), 1u) << laid << " stands out";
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
        ASSERT_TRUE(sitsDown(world, c.game));
        const auto* table = world.find<multiplayer::ServerTable>();
        ASSERT_TRUE(getsTurn(world));
        const Json::json_pointer path(c.path);
        const Json before = table->shownTable().at(path);
        world.run(0.2);
        EXPECT_TRUE(c.open(world));
        world.run(0.3);
        const Point at = c.close(world);
        world.tapTwice(at);
        world.tapOn(at, 1, 0.2);
        EXPECT_EQ(table->shownTable().value(path, Json()), before);
    }
}

TEST(ButtonOfReturningPlayers, RaisesNothingForASecondTap) {
    Stage stage;
    const char* game = "p2p_domino_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(enters(world, game));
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

// At first the power can't be lowered. Around its buttons and beneath them lies the water, where each touch shoots.
TEST(FishingTable, ShootsNothingForATapOnAGreyButtonOrJustBesideOne) {
    Stage stage;
    const char* game = "fishing_castrevel2_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(sitsDown(world, game));
    world.run(1);
    const int seat = world.find<multiplayer::ServerTable>()->shownTable().at("seatindex");
    const auto shots = [&] { return world.find<multiplayer::fishing::Sea>()->shotsInFlight(seat); };
    const Point less = middleOf(*labelled(world, "−"));
    for (const double miss : {0, 40}) world.tapOn({less.x, less.y - miss}, 1, 0.2);
    EXPECT_EQ(shots(), 0);
    world.tapOn({less.x, less.y - 100}, 1, 0.2);
    EXPECT_EQ(shots(), 1);
}

TEST(FishingTable, ShootsNothingBeneathTheRulesWhileAFingerRestsOnTheWater) {
    Stage stage;
    const char* game = "fishing_castrevel2_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(sitsDown(world, game));
    world.run(1);
    int shots = 0;
    world.connections.onClientLines = [&](const std::string& lines) { shots += lines.find("shoot") != lines.npos; };
    stage.press({480, 300}, 1);
    world.run(1);
    EXPECT_GT(shots, 1);
    ASSERT_TRUE(world.tapPicture(multiplayer::rulesButton.key));
    world.run(0.5);
    shots = 0;
    world.run(2);
    EXPECT_EQ(shots, 0);
}

}  // namespace
