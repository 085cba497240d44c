/*
 * Tests how wallets and amounts are chosen and how transfers are sent, against a server whose
 * replies are scripted. OpenWallets scripts the lists, opens the transfer and ticks the stage
 * until nothing is awaited. A test then calls the transfer's functions and compares the pair and
 * the amount as one string, such as "main > singleplayer_games 300". Replies to the same request
 * are used up in the order in which they were given, so a test scripts them before the call that
 * sends the request. One test puts a WalletWindow on the stage and works by touch, while the
 * others call the transfer directly.
 */
#include "client/widget/wallet/WalletTransfer.h"

#include "client/global.h"
#include "client/parameters/lobbyInfo.h"
#include "client/testing/ClientForTest.h"
#include "client/widget/wallet/WalletWindow.h"

#include <gtest/gtest.h>

namespace {

Json holding(Money balance) { return {{"balance", balance}, {"rolling", 0}}; }
Json platform(Money balance, int order, const char* status = "active") {
    return {{"balance", balance}, {"order", order}, {"status", status}};
}

// The 1050 in main isn't a multiple of the buttons' step of 100, so the tests can tell a rounded
// amount from the whole balance.
const Json ownWallets{{"wallets",
                       {{"main", holding(1050)},
                        {"singleplayer_games", holding(200)},
                        {"online_games", holding(0)},
                        {"number_games", holding(70)}}}};
// The orders differ from the order of the keys: sorted by them, the platforms are b, c, a, d. A
// test that expects "b > c" would fail if the keys decided.
const Json platformWallets{{"response",
                            {{"list",
                              {{"a", platform(300, 3)},
                               {"b", platform(1050, 1)},
                               {"c", platform(20, 2)},
                               {"d", platform(900, 4, "maintenance")}}}}}};

// Holds a transfer that has been opened and has its first list. `scope` is declared before
// `transfer`, because the transfer is constructed with it.
struct OpenWallets : ClientForTest {
    // The category and the replies must be set before open(), which requests the list and chooses
    // the first pair. Both kinds of list are scripted, so that a skin of either kind finds its
    // reply; `list` replaces only the one with platforms.
    explicit OpenWallets(const WalletSkin& skin, const std::string& category = "", const Json& list = platformWallets)
        : ClientForTest("harnock"), transfer(scope, skin.rules) {
        lobbyInfo.gameCat = category;
        server.answer("walletlist", ownWallets);
        server.answer("thirdparty", list);
        transfer.open();
        settle();
    }
    // Stops after 20 ticks even if the transfer still waits, so that a reply that never comes
    // fails a test's expectations instead of hanging it.
    void settle() {
        for (int tick = 0; tick < 20 && transfer.waiting(); ++tick) stage.tick();
    }
    // Needs a source, so it can't be called while there is no wallet to choose. A missing target
    // is allowed and reads "none".
    std::string choice() const {
        const std::string target = transfer.target() ? transfer.target()->name : "none";
        return transfer.source()->name + " > " + target + " " + std::to_string(transfer.amount());
    }

    Scope scope;
    WalletTransfer transfer;
};

// The amounts follow from a balance of 1050 and a step of 100. From 1000, more() asks for 1100 and
// gets the whole 1050. From there, less() asks for 950, which is rounded to 1000. With buttons
// that jump, a single more() asks for the maximum at once. Choosing a wallet or swapping sets the
// amount back to 0, which is why those cases end in 0 although some call more() first.
TEST(WalletTransfer, ChoosesPairAndAmountByItsRules) {
    using T = WalletTransfer&;
    const auto &own = pelloryWallet, &fixed = vintrelWallet, &live = pelloryLiveWallet;
    // `act` is a plain function pointer, so its lambdas can't capture anything and work only on
    // the transfer that they are given.
    const struct {
        const char* name;
        const WalletSkin& skin;
        const char* category;
        void (*act)(T);
        const char* choice;
    } cases[] = {
        {"the source is the open category", own, "online_games", [](T) {}, "online_games > main 0"},
        {"the list lacks the open category", own, "online_casino", [](T) {}, "main > singleplayer_games 0"},
        {"a fixed category that the list lacks is empty", fixed, "online_casino", [](T t) { t.more(); },
         "online_casino > main 0"},
        {"fixed categories lack the lottery", fixed, "number_games", [](T) {}, "main > singleplayer_games 0"},
        {"to the nearest step", own, "", [](T t) { t.amount(260); }, "main > singleplayer_games 300"},
        {"the whole balance", own, "", [](T t) { t.amount(1000), t.more(); }, "main > singleplayer_games 1050"},
        {"one step below the whole balance", own, "", [](T t) { t.amount(9999), t.less(); },
         "main > singleplayer_games 1000"},
        {"never below 0", own, "", [](T t) { t.less(); }, "main > singleplayer_games 0"},
        {"buttons that jump", fixed, "", [](T t) { t.more(); }, "main > singleplayer_games 1050"},
        {"the target made source", own, "", [](T t) { t.more(), t.source("singleplayer_games"); },
         "singleplayer_games > main 0"},
        {"another source keeps the target", own, "", [](T t) { t.source("number_games"); },
         "number_games > singleplayer_games 0"},
        {"a swap", own, "", [](T t) { t.target("number_games"), t.more(), t.swap(); }, "number_games > main 0"},
        {"platforms go by their order", live, "", [](T) {}, "b > c 0"},
        {"a platform sends only to the brand", live, "", [](T t) { t.source("a"), t.target("c"); }, "a > b 0"},
        {"the brand chosen again", live, "", [](T t) { t.source("a"), t.source("b"); }, "b > c 0"},
        {"the brand swapped back", live, "", [](T t) { t.source("a"), t.swap(); }, "b > a 0"},
        {"under maintenance", live, "", [](T t) { t.target("d"), t.more(); }, "b > d 0"},
        {"under maintenance, where the client doesn't read the status", calvreshWallet, "",
         [](T t) { t.target("d"), t.more(); }, "b > d 100"},
        {"any two platforms", mirraneWallet, "", [](T t) { t.source("a"), t.more(); }, "a > c 100"},
        {"the lottery's wallet comes third", selkirtWallet, "", [](T t) { t.target(t.targets()[1].name); },
         "main > number_games 0"},
    };
    // A new OpenWallets for each case keeps the choices and replies of one case from reaching the
    // next.
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        OpenWallets open(c.skin, c.category);
        c.act(open.transfer);
        EXPECT_EQ(open.choice(), c.choice);
    }
}

// The wallets hold 250 each, so more() gives 100 wherever the pair can transfer. An amount of 0
// therefore belongs to the cases without a target. The skins find the brand's wallet differently:
// one goes by the name in the list, the other by order 1, then by the key "pellory", and last by
// the key "main".
TEST(WalletTransfer, FindsTheBrandsOwnWalletAmongPlatforms) {
    struct Listed {
        const char* key;
        int order;
        const char* name = "";
    };
    const struct {
        const char* name;
        const WalletSkin& skin;
        std::vector<Listed> list;
        const char* choice;
    } cases[] = {
        {"by its name, towards the second", mirraneWallet, {{"a", 1}, {"b", 2}, {"c", 3, "PELLORY"}}, "c > b 100"},
        {"or the first, if it is the second", mirraneWallet, {{"a", 1}, {"b", 2, "PELLORY"}, {"c", 3}}, "b > a 100"},
        {"without that name, the first is the source", mirraneWallet, {{"a", 2}, {"b", 1}}, "b > a 100"},
        {"a single wallet has no target", mirraneWallet, {{"a", 1, "PELLORY"}}, "a > none 0"},
        {"by its order", calvreshWallet, {{"main", 2}, {"x", 1}}, "x > main 100"},
        {"its key counts before main", calvreshWallet, {{"a", 2}, {"main", 3}, {"pellory", 4}}, "pellory > a 100"},
        {"main in the end", calvreshWallet, {{"a", 2}, {"main", 3}}, "main > a 100"},
        {"without the own wallet, there is no target", calvreshWallet, {{"a", 2}, {"b", 3}}, "a > none 0"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Json reply;
        // The name is sent even if it is empty, so a case without the brand's name still has the
        // field in its reply.
        for (const auto& [key, order, name] : c.list)
            reply["response"]["list"][key] = {{"balance", 250}, {"order", order}, {"name", name}};
        OpenWallets open(c.skin, "", reply);
        open.transfer.more();
        EXPECT_EQ(open.choice(), c.choice);
    }
}

// The fixture has already received one list, so a second open() is needed to have a request under
// way while the player chooses. The chosen pairs differ from those that open() chooses by itself,
// which are "main > singleplayer_games" and "b > c". A list that chose anew would thus be noticed.
TEST(WalletTransfer, KeepsThePairThatThePlayerChoosesBeforeTheListComes) {
    const struct {
        const WalletSkin& skin;
        std::string source, target;
    } cases[] = {{pelloryWallet, "online_games", "number_games"}, {mirraneWallet, "c", "a"}};
    for (const auto& [skin, source, target] : cases) {
        OpenWallets open(skin);
        open.server.answer("walletlist", ownWallets);
        open.server.answer("thirdparty", platformWallets);
        open.transfer.open();
        open.transfer.source(source), open.transfer.target(target);
        open.settle();
        EXPECT_EQ(open.choice(), source + " > " + target + " 0");
    }
}

// Both rounds use the same transfer, so the second starts with the amount that the first has left.
// At a balance of 2050 the amount stays 1050 and doesn't grow with the maximum. At 750 it can't
// stay and is lowered to 750.
TEST(WalletTransfer, KeepsTheChosenAmountWhenATopUpOrAWithdrawalRenewsTheList) {
    OpenWallets open(pelloryWallet);
    open.transfer.amount(1050);
    for (const auto& [balance, left] : {std::pair<Money, Money>{2050, 1050}, {750, 750}}) {
        open.server.answer("walletlist",
                           copyWith(ownWallets, [&](Json& list) { list["wallets"]["main"] = holding(balance); }));
        open.transfer.renew();
        open.settle();
        EXPECT_EQ(open.transfer.find("main")->balance, balance);
        EXPECT_EQ(open.choice(), "main > singleplayer_games " + std::to_string(left));
    }
}

// The first list arrives and the second fails. Wallets of the player's own keep the balances of
// the first, but platforms leave the list empty. In both cases nothing may be confirmed, even
// after more(), as the latest list is missing.
TEST(WalletTransfer, ShowsNoWalletAsEmptyIfTheListFails) {
    const struct {
        const char* name;
        const WalletSkin& skin;
        std::vector<Money> balances;
    } cases[] = {{"own wallets keep their last balances", selkirtWallet, {1050, 200, 70, 0}},
                 {"fixed categories keep them, too", vintrelWallet, {1050, 200, 0, 0, 0}},
                 {"platforms aren't listed", mirraneWallet, {}}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        OpenWallets open(c.skin);
        // An empty expectation marks the skin with platforms, whose list comes from another
        // request than that of the other skins.
        open.server.answer(c.balances.empty() ? "thirdparty" : "walletlist", {{"status", "error"}});
        open.transfer.open();
        open.settle();
        open.transfer.more();
        std::vector<Money> balances;
        for (const Wallet& wallet : open.transfer.wallets()) balances.push_back(wallet.balance);
        EXPECT_EQ(balances, c.balances);
        EXPECT_FALSE(open.transfer.ready());
    }
}

// Nothing is settled after confirm(), so the transfer is still under way when the other functions
// are called. The first skin locks nothing: the source becomes number_games, the swap makes it the
// target, and more() sets 100. The second still takes a new source, which sets the amount to 0,
// but refuses the swap and the amount. The third refuses all three and keeps 300.
TEST(WalletTransfer, LocksTheChoiceDuringATransferAsItsRulesSay) {
    const struct {
        const WalletSkin& skin;
        const char *source, *choice;
    } cases[] = {{selkirtWallet, "number_games", "singleplayer_games > number_games 100"},
                 {mirraneWallet, "a", "a > c 0"},
                 {calvreshWallet, "a", "b > c 300"}};
    for (const auto& c : cases) {
        OpenWallets open(c.skin);
        WalletTransfer& transfer = open.transfer;
        transfer.amount(300);
        transfer.confirm();
        transfer.source(c.source), transfer.swap(), transfer.more();
        EXPECT_EQ(open.choice(), c.choice);
        EXPECT_FALSE(transfer.ready()) << c.choice;
    }
}

// Transferring 300 turns 1050 into 750 and 200 into 500. The number of lists includes the request
// made on opening, so 1 means that the reply was enough and 2 that the list was requested once
// more.
TEST(WalletTransfer, SendsOneTransferAndAsksForTheListWhenItCannotKnowWhatCameOfIt) {
    const Json both{{"wallets", {{"main", holding(750)}, {"singleplayer_games", holding(500)}}}};
    const struct {
        const char* name;
        Json reply;
        bool reopened;
        Money main, amount;
        std::size_t lists;
    } cases[] = {
        {"done", both, false, 750, 0, 1},
        {"refused: the amount stays", {{"status", "error"}}, false, 1050, 300, 1},
        {"done, but one wallet is missing", {{"wallets", {{"main", holding(750)}}}}, false, 1, 0, 2},
        {"opened again meanwhile", both, true, 1, 0, 2},
        {"opened again, then unanswered", {{"status", "request_timeout"}}, true, 1, 0, 2},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        OpenWallets open(pelloryWallet);
        WalletTransfer& transfer = open.transfer;
        open.server.answer("wallettransfer", c.reply);
        // No transfer here leaves 1 in main, so finding that balance proves that it came from this
        // second list and not from the transfer's reply.
        open.server.answer("walletlist",
                           copyWith(ownWallets, [](Json& list) { list["wallets"]["main"] = holding(1); }));
        transfer.amount(300);
        transfer.confirm();
        // Opening again while the transfer is under way makes its reply insufficient: the balances
        // must come from a list requested after the result is known.
        if (c.reopened) transfer.open();
        // This second attempt comes before the first has its reply and must not send a request, or
        // the player would pay twice.
        transfer.amount(300);
        transfer.confirm();
        open.settle();
        EXPECT_EQ(open.server.requests("wallettransfer").size(), 1u);
        EXPECT_EQ(open.server.requests("walletlist").size(), c.lists);
        EXPECT_EQ(transfer.find("main")->balance, c.main);
        // The transfer's reply names at most the two wallets involved, and the others must keep
        // what they had.
        EXPECT_EQ(transfer.find("number_games")->balance, 70);
        EXPECT_EQ(transfer.amount(), c.amount);
    }
}

TEST(WalletTransfer, RepeatsAnUnansweredTransferWhateverThePlayerChoosesMeanwhile) {
    OpenWallets open(pelloryWallet);
    WalletTransfer& transfer = open.transfer;
    open.server.answer("wallettransfer", {{"status", "request_timeout"}});
    open.server.answer("wallettransfer", {{"wallets", {{"main", holding(750)}, {"singleplayer_games", holding(500)}}}});
    // Tries to change source, direction and amount. It is called once while the reply is awaited
    // and once after the request has timed out.
    const auto tryOther = [&] { transfer.source("number_games"), transfer.swap(), transfer.more(); };
    transfer.amount(300);
    transfer.confirm();
    tryOther();
    open.settle();
    // The transfer's fate is now unknown, which locks the choice under the rules of any skin. Only
    // so does the next confirm() repeat the same pair and amount.
    tryOther();
    EXPECT_EQ(open.choice(), "main > singleplayer_games 300");
    transfer.confirm();
    open.settle();
    const auto sent = open.server.requests("wallettransfer");
    // Ends the test if there aren't two requests, because the next line reads both.
    ASSERT_EQ(sent.size(), 2u);
    // Both requests must be equal in full, so that the server can recognise the second as the same
    // transfer and not carry out a new one.
    EXPECT_EQ(sent[0], sent[1]);
    EXPECT_EQ(transfer.find("main")->balance, 750);
    EXPECT_EQ(transfer.amount(), 0);
}

TEST(WalletTransfer, TransfersOnceThoughAThumbStaysOnTheSliderWhileAnotherTapsTwice) {
    OpenWallets open(pelloryWallet);
    open.server.answer("wallettransfer", {{"wallets", {{"main", holding(650)}, {"singleplayer_games", holding(600)}}}});
    auto& window = open.stage.root().make<WalletWindow>(open.transfer, pelloryWallet);
    const Rect slider = window.transferSL->bounds(open.stage.root());
    // The thumb is put down at 0.4 of the track: 0.4 * 1050 is 420, which the step of 100 rounds
    // to 400. The scripted reply fits this amount, with 1050 - 400 = 650 and 200 + 400 = 600.
    Point thumb{slider.x + slider.width * 0.4, slider.y + slider.height / 2};
    open.stage.press(thumb);
    open.stage.tick();
    EXPECT_EQ(open.choice(), "main > singleplayer_games 400");
    for (int taps = 0; taps < 2; ++taps) {
        open.stage.tap(*window.okBtn);
        open.stage.tick();
        // The first transfer is over before the finger moves and the second tap comes. The wait
        // for a reply therefore can't be what prevents a second request.
        open.settle();
        // A finger that lies on the glass moves a little. Without the cancelled input, this would
        // choose a new amount, which the second tap would send.
        thumb.x += 1;
        open.stage.move(thumb);
        open.stage.tick();
    }
    EXPECT_EQ(open.server.requests("wallettransfer").size(), 1u);
}

// The server has answered the transfer long ago, and no longer remembers how. Only the list shows whether the money has
// moved.
TEST(WalletTransfer, AsksForTheListOnceTheServerHasForgottenTheTransfer) {
    OpenWallets open(pelloryWallet);
    open.server.answer("wallettransfer", {{"status", "request_timeout"}});
    open.server.answer("wallettransfer", {{"status", "error"}, {"error", "duplicate_entry"}});
    open.server.answer("walletlist", copyWith(ownWallets, [](Json& list) { list["wallets"]["main"] = holding(750); }));
    open.transfer.amount(300);
    // The first press times out, and the second repeats the request and gets the error. Unlike an
    // ordinary refusal, which keeps the amount, this one ends with 0 and a new list.
    for (int presses = 0; presses < 2; ++presses) {
        open.transfer.confirm();
        open.settle();
    }
    EXPECT_EQ(open.choice(), "main > singleplayer_games 0");
    EXPECT_EQ(open.transfer.find("main")->balance, 750);
}

// When the reply comes, the player may already have staked money in a game.
TEST(WalletTransfer, BringsTheLobbysBalanceUnlessANewerOneHasCome) {
    for (const bool staked : {false, true}) {
        OpenWallets open(mirraneWallet);
        global.credit.update({1050});
        // With platforms, the list and the transfer are answered under the same name. The fixture
        // has used up the first reply, so this one goes to the transfer.
        open.server.answer("thirdparty", {{"response", {{"list", {{"b", platform(750, 1)}, {"c", platform(320, 2)}}}}},
                                          {"user", {{"credit", 750}}}});
        open.transfer.amount(300);
        open.transfer.confirm();
        // This balance arrives after the request was sent but before its reply. The reply's 750 is
        // then older than 640 and mustn't replace it.
        if (staked) global.credit.update({640});
        open.settle();
        EXPECT_EQ(global.credit, staked ? 640 : 750);
    }
}

}  // namespace
