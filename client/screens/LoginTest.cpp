#include "client/assets.h"
#include "client/BlankPackForTest.h"
#include "client/downloadParam.h"
#include "client/Enviroment.h"
#include "client/global.h"
#include "client/manager/signature.h"
#include "client/parameters/skins/pictures.h"
#include "client/screens/Screen.h"
#include "client/ServerForTest.h"
#include "engine/device/Device.h"
#include "engine/display/Stage.h"
#include "engine/storage/Store.h"
#include "engine/ui/Button.h"
#include "engine/ui/Navigator.h"
#include "engine/ui/Picker.h"
#include "engine/ui/TextInput.h"

#include <gtest/gtest.h>
#include <unistd.h>

namespace {

Store& localData() { return Store::named("localData"); }

template <class T>
std::vector<T*> all(Node& node) {
    std::vector<T*> found;
    if (auto* one = dynamic_cast<T*>(&node)) found.push_back(one);
    for (const auto& child : node.children())
        for (T* one : all<T>(*child)) found.push_back(one);
    return found;
}

// The login of a brand, with the server's answers at hand.
struct Session {
    explicit Session(std::string_view brand) {
        static int count = 0;
        folders::set({}, testing::TempDir() + "login" + std::to_string(getpid()) + "_" + std::to_string(++count));
        secrets::keepInMemory();
        secrets::erase("password");
        global.country = brand;
        global.topAgent = {"agent"};
        BlankPackForTest media;
        media.add(picturesOf(*Enviroment::brand().skins));
        media.load(assets.assetsManager, stage);
        global.lobbyNav = &nav;
        global.changeScreen = [this](const downloadParam& param) { opened = param; };
    }
    ~Session() {
        nav.clear();
        stage.tick();
        assets.purge();
        global = {};
    }

    void open() {
        const std::string id(Enviroment::brand().loginId);
        nav.add(id, makeScreen(id));
        nav.show(id);
        stage.run(3);
    }
    void remember(bool whole = true) {
        for (const auto& [key, value] : {std::pair{"type", "mobile"}, {"username", "mira"}, {"append", "OLD"},
                                         {"agency", R"(["old"])"}, {"lang", "vi"}, {"fontName", "vietnamFont"}})
            localData().set(key, value);
        localData().set("index", 2);
        if (whole) secrets::set("password", "digest");
    }
    void type(const std::string& name, const std::string& password) {
        const auto inputs = all<TextInput>(nav);
        inputs.at(0)->text(name);
        inputs.at(1)->text(password);
        stage.tap(*all<Button>(nav).at(0));
        stage.run(3);
    }
    int row() { return all<Picker>(nav).at(0)->selected(); }

    Stage         stage;
    Navigator&    nav = stage.root().make<Navigator>();
    ServerForTest server;
    downloadParam opened;
};

struct Situation {
    const char*                   name;
    std::function<void(Session&)> act;
    const char*                   action;  // that the server is asked; null: nothing
    Json                          fields;
    const char*                   lang;    // of the form afterwards
    const char*                   session = "";
};

Json attempt(const char* lang, const char* user, const std::string& password, const char* append, const char* agent) {
    return {{"type", "mobile"},
            {"lang", lang},
            {"version", "5.1.4"},
            {"mobile", {{"user", user}, {"pass", password}, {"mac", ""}, {"append", append}, {"agency", {agent}}}}};
}

Json taking(const char* lang) { return {{"lang", lang}, {"version", "5.1.4"}}; }

const Situation situations[] = {
    {"nothing is remembered", [](Session& s) { s.open(); }, nullptr, {}, "eng"},
    {"a login is remembered", [](Session& s) { s.remember(), s.open(); }, "login",
     attempt("vi", "mira", "digest", "OLD", "old"), "vi"},
    {"half a login is remembered", [](Session& s) { s.remember(false), s.open(); }, nullptr, {}, "eng"},
    {"name and password", [](Session& s) { s.open(), s.type("linh", "linh888"); }, "login",
     attempt("eng", "linh", sha1("linh888"), "", "agent"), "eng"},
    {"no password", [](Session& s) { s.open(), s.type("linh", ""); }, nullptr, {}, "eng"},
    {"a session", [](Session& s) { s.open(), device::launched("sessionKey=abc&lang=th"); }, "init", taking("th"), "th",
     "abc"},
    {"a session without a language", [](Session& s) { s.open(), device::launched("sessionKey=slang"); }, "init",
     taking("eng"), "eng", "slang"},
    {"an unknown language", [](Session& s) { s.open(), device::launched("lang=../x&sessionKey=a=b&balance=1"); },
     "init", taking("eng"), "eng", "a"},
    {"a session at the start", [](Session& s) { device::launched("sessionKey=early&lang="), s.open(); }, "init",
     taking("eng"), "eng", "early"},
    {"a session instead of what is remembered",
     [](Session& s) { s.remember(), s.open(), device::launched("sessionKey=new"); }, "init", taking("vi"), "vi", "new"},
};

TEST(Login, AsksTheServerByTheSituation) {
    for (const Situation& situation : situations) {
        SCOPED_TRACE(situation.name);
        Session session("harnock");
        situation.act(session);
        session.stage.run(5);

        const auto logins = session.server.requests("login"), inits = session.server.requests("init");
        const std::string action = situation.action ? situation.action : "";
        const auto&       asked = action == "init" ? inits : logins;
        if (action.empty()) EXPECT_EQ(logins.size() + inits.size(), 0u);
        else if (asked.empty()) ADD_FAILURE() << "nothing was asked";
        else EXPECT_EQ(asked.back(), situation.fields);
        EXPECT_EQ(global.lang, situation.lang);
        EXPECT_EQ(languages[session.row()].code, situation.lang);
        EXPECT_EQ(global.sessionKey, situation.session);
    }
}

TEST(Login, RemembersWhatSucceededAndOpensTheLobbyOfItsLanguage) {
    for (const bool accepted : {false, true}) {
        SCOPED_TRACE(accepted);
        Session session("trennic");
        global.decimal = 3;
        session.open();
        all<Picker>(session.nav).at(0)->select(2);
        session.server.answer("login", {{"status", accepted ? "ok" : "error"},
                                        {"interval", 5000},
                                        {"user", {{"name", "Linh"}, {"pointa", "1234"}}}});
        session.type("linh", "linh888");
        session.stage.run(5);

        EXPECT_EQ(localData().text("username"), accepted ? std::optional<std::string>("linh") : std::nullopt);
        EXPECT_EQ(secrets::get("password"), accepted ? std::optional(sha1("linh888")) : std::nullopt);
        EXPECT_EQ(localData().text("append"), accepted ? std::optional<std::string>("TRENNIC") : std::nullopt);
        EXPECT_EQ(localData().number("index"), accepted ? std::optional(2.) : std::nullopt);
        EXPECT_EQ(session.opened.gameID, accepted ? "lobby_trennic" : "");
        EXPECT_EQ(session.opened.pack.remote, accepted ? "trennic/android/vi/lobby/lobby5001002.zip" : "");
        EXPECT_EQ(global.credit, accepted ? 1234 : 0);
        EXPECT_EQ(global.decimal, 3) << "a reply without settings leaves it";
    }
}

}  // namespace
