#include "client/Enviroment.h"
#include "client/global.h"
#include "client/manager/signature.h"
#include "client/parameters/ExtraInfo.h"
#include "client/parameters/lobbyInfo.h"
#include "client/testing/ClientForTest.h"
#include "engine/device/Device.h"
#include "engine/storage/Store.h"
#include "engine/ui/Button.h"
#include "engine/ui/Picker.h"
#include "engine/ui/TextInput.h"

#include <gtest/gtest.h>

namespace {

Store& localData() { return Store::named("localData"); }

struct Visitor : ClientForTest {
    explicit Visitor(std::string_view brand) : ClientForTest(brand) { global.topAgent = {"agent"}; }

    void open() { show(Enviroment::brand().loginId); }
    void remember(bool whole = true) {
        for (const auto& [key, value] : {std::pair{"type", "mobile"},
                                         {"username", "mira"},
                                         {"append", "OLD"},
                                         {"agency", R"(["old"])"},
                                         {"lang", "vi"},
                                         {"fontName", "vietnamFont"}})
            localData().set(key, value);
        localData().set("index", 2);
        if (whole) secrets::set("password", "digest");
    }
    void type(const std::string& name, const std::string& password) {
        const auto inputs = all<TextInput>(nav);
        inputs.at(0)->text(name);
        inputs.at(1)->text(password);
        stage.tap(*all<Button>(nav).at(0));
        stage.runTicks(5);
    }
    Picker& languageList() { return *all<Picker>(nav).at(0); }
};

struct Situation {
    const char* name;
    std::function<void(Visitor&)> act;
    std::string action;  // the request to the server; empty: none
    Json fields;
    const char* lang;  // the form's language afterwards
    const char* session = "";
};

Json attempt(const char* lang, const char* user, const std::string& password, const char* append, const char* agent) {
    return {{"type", "mobile"},
            {"lang", lang},
            {"version", "5.1.4"},
            {"mobile", {{"user", user}, {"pass", password}, {"mac", ""}, {"append", append}, {"agency", {agent}}}}};
}

Json taking(const char* lang) { return {{"lang", lang}, {"version", "5.1.4"}}; }

const Situation situations[] = {
    {"nothing is remembered", [](Visitor& v) { v.open(); }, "", {}, "eng"},
    {"a login is remembered", [](Visitor& v) { v.remember(), v.open(); }, "login",
     attempt("vi", "mira", "digest", "OLD", "old"), "vi"},
    {"half a login is remembered", [](Visitor& v) { v.remember(false), v.open(); }, "", {}, "eng"},
    {"name and password", [](Visitor& v) { v.open(), v.type("linh", "linh888"); }, "login",
     attempt("eng", "linh", sha1("linh888"), "", "agent"), "eng"},
    {"no password", [](Visitor& v) { v.open(), v.type("linh", ""); }, "", {}, "eng"},
    {"a session", [](Visitor& v) { v.open(), device::launched("sessionKey=abc&lang=th"); }, "init", taking("th"), "th",
     "abc"},
    {"a session without a language", [](Visitor& v) { v.open(), device::launched("sessionKey=slang"); }, "init",
     taking("eng"), "eng", "slang"},
    {"an unknown language", [](Visitor& v) { v.open(), device::launched("lang=../x&sessionKey=a=b&balance=1"); },
     "init", taking("eng"), "eng", "a"},
    {"a session that no request has room for",
     [](Visitor& v) { v.open(), device::launched("sessionKey=" + std::string(66'000, 'x')); }, "init", taking("eng"),
     "eng"},
    {"a session at the start", [](Visitor& v) { device::launched("sessionKey=early&lang="), v.open(); }, "init",
     taking("eng"), "eng", "early"},
    {"a session instead of what is remembered",
     [](Visitor& v) { v.remember(), v.open(), device::launched("sessionKey=new"); }, "init", taking("vi"), "vi", "new"},
};

TEST(Login, SendsTheTypedRememberedOrHandedOverLogin) {
    for (const Situation& situation : situations) {
        SCOPED_TRACE(situation.name);
        Visitor visitor("harnock");
        situation.act(visitor);
        visitor.stage.runTicks(5);

        const auto logins = visitor.server.requests("login"), inits = visitor.server.requests("init");
        const auto& asked = situation.action == "init" ? inits : logins;
        EXPECT_EQ(asked.empty() ? Json() : asked.back(), situation.fields);
        EXPECT_EQ(logins.size() + inits.size() > 0, !situation.action.empty());
        EXPECT_EQ(global.lang, situation.lang);
        EXPECT_EQ(languages[visitor.languageList().selected()].code, situation.lang);
        EXPECT_EQ(global.sessionKey, situation.session);
    }
}

TEST(Login, RemembersASuccessfulLoginAndOpensTheLobbyInItsLanguage) {
    for (const bool accepted : {false, true}) {
        SCOPED_TRACE(accepted);
        Visitor visitor("trennic");
        global.decimal = 3;
        visitor.open();
        visitor.languageList().select(2);
        visitor.server.answer("login", {{"status", accepted ? "ok" : "error"},
                                        {"interval", 5000},
                                        {"user", {{"name", "Linh"}, {"pointa", "1234"}}}});
        visitor.type("linh", "linh888");

        EXPECT_EQ(localData().text("username").value_or(""), accepted ? "linh" : "");
        EXPECT_EQ(localData().text("append").value_or(""), accepted ? "TRENNIC" : "");
        EXPECT_EQ(localData().number("index").value_or(-1), accepted ? 2 : -1);
        EXPECT_EQ(secrets::get("password").value_or(""), accepted ? sha1("linh888") : "");
        EXPECT_EQ(visitor.opened.gameID, accepted ? "lobby_trennic" : "");
        EXPECT_EQ(visitor.opened.pack.remote, accepted ? "trennic/android/vi/lobby/lobby5001002.zip" : "");
        EXPECT_EQ(global.credit, accepted ? 1234 : 0);
        EXPECT_EQ(global.decimal, 3) << "a reply without settings leaves it";
    }
}

TEST(Login, UsesChineseAndTheBrandsSuffixWithoutALanguagePicker) {
    const struct {
        const char *brand, *append;
        bool agency;
        int decimal;
    } cases[] = {{"tamrel", "TVERN", true, 2}, {"lunvar_cn", "NQ", false, 0}, {"vendrow", "QD", true, 2}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.brand);
        Visitor visitor(c.brand);
        localData().set("lang", "vi");
        visitor.open();
        visitor.server.answer("login", {{"user", {{"name", "Linh"}, {"nickname", "Lotus"}, {"avatarid", 6}}},
                                        {"setting", {{"decimal", 2}}}});
        visitor.type("linh", "linh888");

        Json expected = attempt("zh-cn", "linh", sha1("linh888"), c.append, "agent");
        if (!c.agency) expected["mobile"].erase("agency");
        EXPECT_EQ(visitor.server.requests("login"), std::vector{expected});
        EXPECT_EQ(localData().text("agency").has_value(), c.agency);
        EXPECT_FALSE(localData().number("index"));
        EXPECT_EQ(std::tie(global.username, ExtraInfo::usr_name, global.avatarid, global.decimal),
                  std::tuple("Lotus", "Linh", 6, c.decimal));
    }
}

TEST(Login, TakesOverASessionFromAnAddressWithAScheme) {
    const struct {
        const char *argument, *session, *lang;  // no session: no request is sent
    } cases[] = {
        {"any://sessionKey=abc&lang=vi&lang=th", "abc", "th"},
        {"://Lang=vi&sessionKey=a%20b=c&x://lang=id", "a%20b", "eng"},
        {"any://?lang=vi&sessionKey=abc", "abc", "eng"},
        {"sessionKey=abc&lang=vi", "", "eng"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.argument);
        Visitor visitor("ostrane");
        visitor.remember();
        visitor.open();
        device::launched(c.argument);
        visitor.stage.runTicks(5);
        EXPECT_EQ(visitor.server.requests("login").size(), 0u) << "it never logs in by itself";
        EXPECT_EQ(visitor.server.requests("init"), *c.session ? std::vector{taking(c.lang)} : std::vector<Json>{});
        EXPECT_EQ(global.sessionKey, c.session);
        EXPECT_EQ(global.lang, c.lang);
    }
}

TEST(Login, KeepsTheFieldsOfTheReplyThatItsSkinNames) {
    const struct {
        const char *brand, *prefilled;
        Json agency;
        const char* shownName;
        int decimal;
        bool live, keepsReply;
    } cases[] = {
        {"tolvane_my_kiosk", "mira", {"agent"}, "Linh", 2, false, false},
        {"pellory", "mira", {"agent"}, "Linh", 2, true, true},
        {"orlent", "mira", {"agent"}, "Linh", 2, true, true},
        {"thessel", "mira", {"agent"}, "Linh", 2, false, true},
        {"kavrel", "mira", {"agent"}, "Lotus", 2, false, true},
        {"brevane", "", "", "Linh", 0, false, false},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.brand);
        Visitor visitor(c.brand);
        lobbyInfo = {}, loginResultInfo = {}, ExtraInfo::usr_name = "";
        visitor.remember(false);
        visitor.open();
        EXPECT_EQ(all<TextInput>(visitor.nav).at(0)->text(), c.prefilled);
        visitor.server.answer("login", {{"user", {{"name", "Linh"}, {"nickname", "Lotus"}}},
                                        {"setting", {{"decimal", 2}, {"thirdparty_wallet", 1}, {"showlist", true}}}});
        visitor.type("linh", "linh888");
        EXPECT_EQ(visitor.server.requests("login").at(0)["mobile"]["agency"], c.agency);
        EXPECT_EQ(global.username, c.shownName);
        EXPECT_EQ(ExtraInfo::usr_name, global.username == "Lotus" ? "Linh" : "");
        EXPECT_EQ(global.decimal, c.decimal);
        EXPECT_EQ(lobbyInfo.showLiveC, c.live);
        EXPECT_EQ(loginResultInfo.getBoolean("showlist"), c.keepsReply);
    }
}

}  // namespace
