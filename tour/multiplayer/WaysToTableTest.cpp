// Tests every way from a lobby with wallets to a table on the game server, buying in there, and the way back.
#include "client/global.h"
#include "client/screens/multiplayer/ServerTable.h"
#include "client/screens/rooms/JoinPage.h"
#include "client/screens/rooms/RoomHomePage.h"
#include "engine/device/Device.h"
#include "engine/ui/TextInput.h"
#include "records/Brand.h"
#include "tour/multiplayer/tableTests.h"

#include <gtest/gtest.h>

namespace {

constexpr char bigTwo[] = "p2p_bigdig_multiplayer";

// The shortest way, and the first part of the next two, which differ from it by what the server
// has been told to reply.
void byTile(World& world) { EXPECT_TRUE(enterByTile(world, bigTwo)); }

// Lists every game in the table picker, not only the games that the picker has columns for.
void listForPicker(World& world) {
    // Changes the reply in place: each listed game gets the category p2p, and a reply without
    // lists passes as it is.
    const auto edit = [](Json& reply) {
        if (reply.contains("lists"))
            for (Json& entry : reply["lists"]) entry["category"] = "p2p";
    };
    // The edit holds for 99 replies to each action, so a lobby that loads its lists again still
    // gets the edited ones.
    for (const char* action : {"wlobby", "tlobby"}) world.server.follow({.action = action, .times = 99, .edit = edit});
}

void byPicker(World& world) {
    listForPicker(world);
    byTile(world);
}

// The error in reply to mgameserver keeps the tile from leading straight to a table. OK closes the
// message, and the private table is then joined by its password.
void byPassword(World& world) {
    listForPicker(world);
    world.server.follow({.action = "mgameserver", .status = "error", .error = "service_unavailable"});
    byTile(world);
    // Each tap opens what holds the next label, so the world runs half a second before that label
    // is looked for.
    for (const char* label : {"OK", "private", "join"}) {
        EXPECT_TRUE(world.tap(langTranslate(label))) << label;
        world.run(0.5);
    }
    world.find<TextInput>()->text("8888");
    EXPECT_TRUE(world.tap(langTranslate("confirm")));
}

// Opens the list of the game's tables. The room lobby has no button for this game.
void turnToChips(World& world) {
    world.find<RoomHomePage>()->join(bigTwo);
    world.run(1);
}

void byChip(World& world) {
    turnToChips(world);
    // The case "a chip" below expects this row to lead to table 3 with a stake of 50, so it
    // depends on the order of the list.
    EXPECT_TRUE(world.stage.tap(*world.find<List<TableChip>>()->row(1)));
}

// pwdjoin is given no game, so the list of the game's tables is opened first, and the keypad only
// after going home from there. The keys are pictures, tapped one by one: 8, 8, 8, 8, 0, 5, then
// enter.
void byKeypad(World& world) {
    turnToChips(world);
    EXPECT_TRUE(goHome(world));
    world.find<RoomHomePage>()->pwdjoin();
    world.run(1);
    for (const int key : {8, 8, 8, 8, 0, 5, KeypadSkin::enter})
        EXPECT_TRUE(world.tapPicture("join/numbtn/" + std::to_string(key)));
}

// Follows the money through each way: the buy-in must leave the paying account by exactly the
// amount deposited, and return in full once the connection is lost.
TEST(WaysToTable, LeadToTheChosenTableAndBackWithoutLosingMoney) {
    constexpr const char *main = "player mira", *own = "player mira/multiplayer_p2p";
    const struct {
        const char *name, *brand;
        // Starts in the lobby and must lead to the offer to buy in, which the test awaits for up
        // to 30 seconds.
        void (*go)(World&);
        int table;
        Money stake;
        // The ledger account that the buy-in is taken from and returned to.
        const char* pays;
    } cases[] = {
        {"the room list", "tamrel", byTile, tourTable, 100, main},
        {"a public table of the picker", "mirrane", byPicker, 1, 10, main},
        {"a private one, from the wallet of such games", "selkirt", byPassword, 101, 10, own},
        {"a chip", "crestel", byChip, 3, 50, main},
        {"the keypad", "vendrow", byKeypad, 105, 100, main},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Stage stage;
        World world(stage, c.brand, World::Media::blank);
        const auto inLobby = [&] { return world.screen() == brandOf(c.brand).lobbyId; };
        const auto balance = [&] { return world.server.ledger().balance(c.pays); };
        ASSERT_TRUE(world.enterLobby());
        // Read before the way is taken, as everything below is measured against it.
        const Money before = balance();

        c.go(world);
        ASSERT_TRUE(world.runUntil([&] { return world.find<multiplayer::BuyIn>() != nullptr; }, 30));
        const Json table = world.find<multiplayer::ServerTable>()->shownTable();
        EXPECT_EQ(table.at("tableid"), c.table);
        EXPECT_EQ(table.at("stake"), c.stake);
        // The offer ignores a tap that comes just as it appears, so the test waits before it
        // accepts.
        world.run(0.5);
        ASSERT_TRUE(world.tap(multiplayer::translate("sitdown")));
        world.run(0.3);
        EXPECT_GT(world.deposits(), 0);
        // Nothing may vanish between wallet and table: with 1,000 before and a deposit of 200, the
        // ledger must show 800.
        EXPECT_EQ(balance() + world.deposits(), before);

        // The player doesn't leave by himself here. Within six seconds the client must be back in
        // the lobby, with a message that OK closes.
        world.connections.cut();
        world.run(6);
        EXPECT_TRUE(inLobby());
        EXPECT_TRUE(world.tap("OK"));
        world.run(0.5);
        EXPECT_EQ(balance(), before);
        EXPECT_TRUE(goHome(world));
        // Games with a wallet of their own show its balance under their tab, so that tab must be
        // opened before the balances are compared.
        if (c.pays == own) tapTab(world, "multiplayer_p2p");
        EXPECT_EQ(world.balanceShown(), world.written(before));
    }
}

TEST(WaysToTable, ReportAnExpiredTicketAndTheKeptDeposit) {
    Stage stage;
    World world(stage, "tamrel", World::Media::blank);
    ASSERT_TRUE(world.enterLobby());
    // Only the ticket in the reply is replaced, so the deposit has been made by the time the table
    // turns the player away. Hence both messages are expected.
    world.server.follow(
        {.action = "mgameserver", .edit = [](Json& reply) { reply["gameserver"]["ticket"] = "an hour old"; }});
    byTile(world);
    EXPECT_TRUE(world.runUntil([&] { return world.sees(errorText("reconnect_error")); }, 30));
    EXPECT_TRUE(world.sees(errorText("deposit_kept")));
    EXPECT_EQ(world.screen(), brandOf("tamrel").lobbyId);
}

// The player leaves the first table during a hand, so his refund arrives while he already plays at
// the second. It must be told there between hands, and once only.
TEST(WaysToTable, TellAtTheNextTableOnceWhatHasReturnedFromTheLast) {
    Stage stage;
    World world(stage, "tolvane_my_kiosk", World::Media::blank);
    ASSERT_TRUE(world.enterLobby());
    const auto balance = [&] { return world.server.ledger().balance("player mira"); };
    // Returns nothing because ASSERT_TRUE needs a void function. It ends only once a hand is being
    // played, which both later steps rely on.
    const auto playAt = [&](const char* game) {
        world.run(1);
        ASSERT_TRUE(enterByTile(world, game));
        ASSERT_TRUE(world.runUntil([&] { return world.find<multiplayer::BuyIn>() != nullptr; }, 30));
        world.run(0.5);
        ASSERT_TRUE(world.tap(multiplayer::translate("sitdown")));
        const auto* table = world.find<multiplayer::ServerTable>();
        ASSERT_TRUE(world.runUntil([&] { return flagOf(field(table->shownTable(), "playing")); }, 30));
    };
    // The question shows whether the hand still counts: ask_leave_hand while it does, ask_leave
    // otherwise. That it appears at all proves that the table takes touches.
    const auto askToLeave = [&](const char* question) {
        world.run(0.5);
        return world.tapPicture(multiplayer::backButton.key) && world.sees(multiplayer::translate(question));
    };
    playAt("p2p_pokergoal_multiplayer");
    ASSERT_TRUE(askToLeave("ask_leave_hand"));
    world.run(0.5);
    ASSERT_TRUE(world.tap(multiplayer::translate("leave")));
    playAt(bigTwo);
    // Taken after the second buy-in, so that the later difference is the refund alone: from 900 to
    // 1,000 the news must speak of 100.
    const Money before = balance();

    ASSERT_TRUE(world.runUntil([&] { return world.sees(langTranslate("refund")); }, 300));
    EXPECT_FALSE(world.find<multiplayer::ServerTable>()->inHand()) << "his time runs beneath the message";
    const std::string news = world.newsOf("refund", balance() - before);
    EXPECT_TRUE(world.sees(news) && world.tap("OK"));
    EXPECT_TRUE(askToLeave("ask_leave")) << "the table beneath takes no touches";
    // Keeps watching for ten seconds after OK, since a second message might come with a delay.
    EXPECT_FALSE(world.runUntil([&] { return world.sees(news); }, 10)) << "the message comes twice";
}

// News of money waits until the player's hand is over. By then somebody else may use the device.
TEST(WaysToTable, TellNobodyElseWhatThePlayerHasGot) {
    for (const bool byLink : {false, true}) {
        SCOPED_TRACE(byLink ? "another application hands over a session" : "he logs out");
        Stage stage;
        World world(stage, "harnock", World::Media::blank);
        ASSERT_TRUE(sitsDown(world, "casino_texas_multiplayer") && getsTurn(world));
        // The top-up is made during the player's turn, so its news has to wait, and is still
        // untold when the user changes.
        world.server.transact("mira", {.type = "topup", .amount = 12345});
        world.run(6);
        // Either way the player is gone before his hand ends: a session key opens another player's
        // session, or he returns to the login.
        byLink ? device::launched("sessionKey=" + world.server.openSession("linh")) : backToLogin();
        EXPECT_FALSE(world.runUntil([&] { return world.sees(world.newsOf("topup", 12345)); }, 10));
        // Makes sure that the change of user took place, as the silence above would prove nothing
        // if the player were still at his table.
        EXPECT_EQ(world.screen(), byLink ? "lobby_harnock" : "login_harnock");
    }
}

}  // namespace
