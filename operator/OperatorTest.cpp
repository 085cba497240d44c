/*
 * Starts operators inside the test process and talks to them over HTTP, through callers that log
 * in as players. Most tests share a fixture whose clock stands still, so a delayed reply stays
 * held until the test turns the clock; others start operators of their own, for scripts, packs or
 * settings. What a test expects is read from the reply's JSON, from the raw bytes of the answer,
 * or from the operator's ledger and files. Scripts make the operator delay, replace or drop
 * replies, and repeated requests then show what it has remembered.
 */
#include "operator/Digest.h"
#include "operator/testing/CallerForTest.h"

#include <gtest/gtest.h>
#include <unistd.h>

#include <fstream>
#include <future>
#include <thread>

namespace standin {
namespace {
using namespace std::chrono_literals;

struct OperatorTest : testing::Test {
    // Declared before the caller that refers to it, so it is built first and destroyed last.
    Operator server{{.clock = Clock::Turned::byHand}};
    Caller caller{server};

    OperatorTest() { caller.logIn(); }

    // Only builds the request and doesn't send it. Tests can therefore send the very same body,
    // with the same request id, several times.
    static Json passwordChange(const Caller& caller) {
        const auto wanted = sha1("newword1");
        return caller.body("lobby", "updatepassword",
                           {{"currentpass", sha1("mira888")}, {"newpass", wanted}, {"confirmpass", wanted}});
    }
    // A delayed reply is due at the time of acting plus the delay. If a test turned the clock by
    // 8s before the request was carried out, the reply would be due at 16s and never come, so
    // tests wait here first.
    void untilHeld(int replies) {
        while (server.clock().waiting() < replies) std::this_thread::yield();
    }
};

TEST_F(OperatorTest, RefusesInvalidRequests) {
    const struct {
        const char* name;
        Json patch;  // merged into a valid request; null removes a member
        const char *status, *error;
    } cases[] = {
        {"nothing wrong", Json::object(), "ok", ""},
        {"another brand", {{"brand", "pellory"}}, "error", "client_not_verified"},
        {"a request id that isn't one", {{"request", "1"}}, "error", "invalid_method"},
        {"no fields", {{"fields", nullptr}}, "error", "invalid_method"},
        {"an old client", {{"fields", {{"version", "5.1.3"}}}}, "version", "version_incompatible"},
        {"no version", {{"fields", {{"version", nullptr}}}}, "error", "params_need"},
        {"an unknown action", {{"action", "mlobbi"}}, "error", "unknow_action"},
        {"an action of another module", {{"module", "slot"}}, "error", "unknow_action"},
        {"a missing field", {{"fields", {{"gameid", nullptr}}}}, "error", "params_need"},
        {"a text for a number", {{"fields", {{"tableid", "1"}}}}, "error", "invalid_params"},
        {"a number below zero", {{"fields", {{"minbet", -1}}}}, "error", "invalid_params"},
        {"another kind of balance", {{"fields", {{"ptype", "pointb"}}}}, "error", "invalid_ptype"},
        {"a game without tables", {{"fields", {{"gameid", "slot_velmoriad"}}}}, "error", "unknow_gameid"},
        {"a table that isn't there", {{"fields", {{"tableid", 99}}}}, "error", "gametable_nofound"},
        {"nobody logged in", {{"session", ""}}, "error", "session_require"},
        {"a session that has ended", {{"session", "5f0c"}}, "critical", "unknown_session"},
    };
    // A request that is accepted as it is, which the first case proves. Each later case can then
    // fail only because of its patch.
    const Json good = {
        {"ptype", "pointa"}, {"gameid", "p2p_gaple_multiplayer"}, {"tableid", 1}, {"minbet", 10}, {"maxbet", 1000}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        auto body = caller.body("lobby", "mgameserver", good);
        // The patch is merged into nested objects too: {"fields": {"tableid": 99}} changes the
        // table and leaves the other fields alone.
        body.merge_patch(c.patch);
        const auto reply = Json::parse(caller.post(body.dump()));
        EXPECT_EQ(reply.at("status"), c.status);
        // A reply without an error counts as "", which is what the accepted case expects.
        EXPECT_EQ(reply.value("error", ""), c.error);
    }
    const auto body = caller.body("lobby", "mgameserver", good).dump();
    // The body is valid, so only the signature can be at fault. It is checked before the body is
    // parsed.
    for (const std::string signature : {"", "00", "0000000000000000000000000000000000000000000000000000000000000000"}) {
        EXPECT_EQ(Json::parse(caller.postTo("/1/api.php", body, signature)).at("error"), "signature_mismatch")
            << signature;
    }
}

TEST_F(OperatorTest, LogsInOnlyWithTheRightPassword) {
    // A wrong password and an unknown player get the same error, so the reply doesn't tell which
    // names exist.
    const struct {
        const char *name, *type, *user, *password, *error;
    } cases[] = {
        {"a player", "mobile", "anwar", "anwar888", ""},
        {"a wrong password", "mobile", "anwar", "mira888", "invalid_user"},
        {"an unknown player", "mobile", "nobody", "mira888", "invalid_user"},
        {"another kind of login", "web", "anwar", "anwar888", "unknown_login_type"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        // The credentials are sent under "mobile" even when the type is "web", so that case
        // differs from the first in its type alone.
        const Json credentials = {
            {"user", c.user}, {"pass", sha1(c.password)}, {"mac", ""}, {"append", ""}, {"agency", Json::array()}};
        const auto reply = caller.call("lobby", "login", {{"type", c.type}, {"lang", "vi"}, {"mobile", credentials}});
        EXPECT_EQ(reply.value("error", ""), c.error);
        // A session must come with a successful login, and must be absent from a refusal.
        EXPECT_EQ(reply.contains("session"), reply.at("status") == "ok");
    }
}

TEST_F(OperatorTest, EndsASessionWhenThePlayerLogsInElsewhere) {
    Caller elsewhere(server);
    elsewhere.logIn();
    // The second login has ended the first caller's session, although that caller did nothing.
    EXPECT_EQ(caller.call("lobby", "mlobby", {{"ptype", "pointa"}}).at("status"), "critical");
    // Gives the first caller a new session without a login, and with it the caller can go on.
    caller.session = server.openSession("mira");
    EXPECT_EQ(caller.call("lobby", "init", {{"lang", "th"}}).at("user").at("name"), "Mira");
}

TEST_F(OperatorTest, ActsOnceOnARepeatedRequest) {
    const auto body = passwordChange(caller);
    server.follow({.action = "updatepassword", .delay = 8s});
    std::vector<std::future<std::string>> replies;
    // Eight threads send the same bytes at once. One of them gets the request carried out, and the
    // others must share its reply.
    for (int i = 0; i < 8; ++i) {
        replies.push_back(std::async(std::launch::async, [&] { return caller.post(body.dump()); }));
    }
    // One held reply is enough. By then the due time is fixed and remembered, so threads that
    // arrive after the clock was turned find it past and don't wait.
    untilHeld(1);
    server.clock().advance(8s);
    for (auto& reply : replies) EXPECT_EQ(Json::parse(reply.get()).at("status"), "ok");
    EXPECT_EQ(Json::parse(caller.post(body.dump())).at("status"), "ok") << "long after";

    Caller busy(server);
    busy.logIn("anwar");
    // More than a thousand requests of another session must not push this session's reply out of
    // the memory.
    for (int i = 0; i < 1100; ++i) busy.call("lobby", "mlobby", {{"ptype", "pointa"}});
    EXPECT_EQ(Json::parse(caller.post(body.dump())).at("status"), "ok") << "whatever others ask meanwhile";

    // The copy keeps the request id but has another password and so another signature. It must be
    // refused, and not be answered with the remembered reply.
    auto other = body;
    other["fields"]["newpass"] = sha1("newword2");
    EXPECT_EQ(Json::parse(caller.post(other.dump())).at("error"), "duplicate_entry");
}

TEST_F(OperatorTest, SpoilsOnlyAReplyThatTheClientWaitsFor) {
    // The delay is taken when the request is carried out, the body only when a reply is about to
    // be sent to a client that still waits.
    server.follow({.action = "updatepassword", .delay = 8s});
    server.follow({.action = "updatepassword", .body = "scripted"});
    const auto body = passwordChange(caller).dump();
    // The clock stands still, so these eight clients hang up before their reply is due. None of
    // them may use up the scripted body.
    for (int i = 0; i < 8; ++i) caller.post(body, Caller::Then::leaves);
    auto heard = std::async(std::launch::async, [&] { return caller.post(body); });
    untilHeld(1);
    server.clock().advance(8s);
    EXPECT_EQ(heard.get(), "scripted");
}

TEST_F(OperatorTest, FollowsScripts) {
    // The password change is carried out once, and its reply is remembered before it is spoiled. A
    // broken body or a dropped reply is therefore followed by "ok", while a scripted status is
    // itself the remembered reply and comes twice. A request dropped unread is dropped whatever
    // its action, so the script for "mlobby" hits it too. The script with a gameid doesn't match,
    // since a password change names no game.
    const struct {
        const char* script;
        const char* first;   // the beginning of the reply; empty if there is none
        const char* second;  // the beginning of the reply when the same request is sent again
    } cases[] = {
        {R"({"action": "updatepassword", "status": "critical", "error": "system_maintenance"})",
         R"({"error":"system_maintenance")", R"({"error":"system_maintenance")"},
        {R"({"drop": "unread"})", "", R"({"status":"ok")"},
        {R"({"module": "lobby", "drop": "unanswered"})", "", R"({"status":"ok")"},
        {R"({"drop": "unanswered", "times": 2})", "", ""},
        {R"({"body": "{\"status\":"})", R"({"status":)", R"({"status":"ok")"},
        {R"({"action": "mlobby", "drop": "unread"})", "", R"({"status":"ok")"},
        {R"({"gameid": "slot_velmoriad", "status": "critical"})", R"({"status":"ok")", R"({"status":"ok")"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.script);
        // Each case gets a new operator, so that neither a leftover script nor the changed
        // password reaches the next one.
        Operator another({});
        Caller guest(another);
        // Logs in before the script is sent, because a script that names no action could hit the
        // login instead.
        guest.logIn();
        EXPECT_EQ(guest.postTo("/script", c.script), "{}");
        const auto body = passwordChange(guest).dump();
        for (const std::string expected : {c.first, c.second}) {
            const auto reply = guest.post(body);
            EXPECT_EQ(reply.substr(0, expected.size()), expected);
            // Every reply begins with an empty text, so the line above can't tell a missing reply
            // from any other.
            EXPECT_EQ(reply.empty(), expected.empty());
        }
    }
}

TEST_F(OperatorTest, ReportsEachTransactionOnce) {
    server.transact("mira", {"topup", 2'500});
    server.transact("mira", {"withdrawal", 1'000});
    // Twice what a player starts with. It must neither show up in the other player's polls nor
    // unbalance the ledger.
    server.transact("anwar", {"withdrawal", startMoney * 2});

    const auto poll = [&] { return caller.call("lobby", "mlobby", {{"ptype", "pointa"}}); };
    // The first reply of a lobby reports no news. After it, each poll reports one transaction, the
    // oldest first.
    for (const std::string news : {"none", "topup", "withdrawal", "none"}) {
        const auto reply = poll();
        EXPECT_EQ(reply.at("transaction").at("type"), news);
        // The balance includes both transactions from the first poll on, before either is
        // reported: 500'000 + 2'500 - 1'000 = 501'500.
        EXPECT_EQ(reply.at("user").at("pointa"), startMoney + 1'500);
    }
    EXPECT_EQ(sumOf(server.ledger()), 0);
}

TEST_F(OperatorTest, ServesOnlyKnownPacks) {
    const auto file = std::filesystem::temp_directory_path() / ("pack_" + randomKey(16));
    std::ofstream(file) << "a pack";
    Operator drawing({.packs = [&](std::string_view path) -> std::optional<std::filesystem::path> {
        if (!path.ends_with("slot_velmoriad3001001.zip")) return std::nullopt;
        return file;
    }});
    const Caller guest(drawing);
    // The last two paths end like the first, so the source above would return the file for them.
    // They get 404 because the operator looks up the exact path in its list before it asks the
    // source.
    const struct {
        const char *path, *status;
    } cases[] = {
        {"games/ios/eng/singleplayer/slot_velmoriad3001001.zip", "200"},
        {"games/ios/eng/singleplayer/slot_quillomar3001003.zip", "404"},  // the stand-in has no such pack
        {"games/ios/fr/singleplayer/slot_velmoriad3001001.zip", "404"},
        {"games/ios/eng/singleplayer/../singleplayer/slot_velmoriad3001001.zip", "404"},
    };
    for (const auto& c : cases) {
        const auto reply = guest.exchange("GET /packs/" + std::string(c.path) + " HTTP/1.1\r\n\r\n");
        // The status follows "HTTP/1.1 ", which is 9 characters long.
        EXPECT_EQ(reply.substr(9, 3), c.status) << c.path;
        EXPECT_EQ(reply.ends_with("a pack"), reply.substr(9, 3) == "200") << c.path;
    }
    drawing.follow({.module = "packs", .drop = Drop::halfway});
    const auto broken = guest.exchange("GET /packs/" + std::string(cases[0].path) + " HTTP/1.1\r\n\r\n");
    // The head arrives whole, then 3 of the 6 bytes of "a pack".
    EXPECT_TRUE(broken.ends_with("\r\n\r\na p"));
    std::filesystem::remove(file);
}

TEST_F(OperatorTest, SurvivesInvalidHttp) {
    // Ends without the empty line that closes a head, so that cases can add headers of their own.
    const std::string post = "POST /1/api.php HTTP/1.1\r\nContent-Type: application/json\r\n";
    const struct {
        const char* name;
        std::string bytes;
        const char* status;
    } cases[] = {
        {"nothing", "", ""},
        {"no HTTP", "hello\r\n\r\n", "400"},
        {"half a head", "POST /1/api.php HT", "400"},
        {"a later HTTP", "GET / HTTP/2\r\n\r\n", "505"},
        {"a header without a colon", "GET / HTTP/1.1\r\nhost\r\n\r\n", "400"},
        {"two lengths", post + "Content-Length: 1\r\ncontent-length: 2\r\n\r\n{}", "400"},
        {"a length below zero", post + "Content-Length: -1\r\n\r\n{}", "400"},
        {"a body that is cut off", post + "Content-Length: 10\r\n\r\n{}", "400"},
        {"a body that is too long", post + "Content-Length: 65537\r\n\r\n{}", "413"},
        {"a length beyond all numbers", post + "Content-Length: 99999999999999999999999\r\n\r\n{}", "400"},
        {"an endless head", "GET / HTTP/1.1\r\nx: " + std::string(100'000, 'x'), "431"},
        {"pieces of a body", post + "Transfer-Encoding: chunked\r\n\r\n0\r\n\r\n", "501"},
        {"another method", "GET /1/api.php HTTP/1.1\r\n\r\n", "405"},
        {"a form of a web page", "POST /script HTTP/1.1\r\nContent-Type: text/plain\r\n\r\n", "415"},
        {"an unknown path", "GET /../etc/passwd HTTP/1.1\r\n\r\n", "404"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        const auto reply = caller.exchange(c.bytes);
        // Taking a part from position 9 of an empty reply would throw, so a connection closed
        // without an answer is compared as "".
        EXPECT_EQ(reply.empty() ? "" : reply.substr(9, 3), c.status);
    }
    // 30'001 open brackets are short enough to be accepted as a body, and so they reach the JSON
    // parser. Such deep nesting must end in a refusal and not in a crash.
    EXPECT_EQ(Json::parse(caller.post("[" + std::string(30'000, '['))).at("error"), "invalid_method");
    EXPECT_EQ(caller.call("lobby", "mlobby", {{"ptype", "pointa"}}).at("status"), "ok") << "and goes on";
}

TEST_F(OperatorTest, ServesAgainAfterAFloodOfConnections) {
    const auto poll = [&] { return caller.post(caller.body("lobby", "mlobby", {{"ptype", "pointa"}}).dump()); };
    std::vector<int> idle;
    while (idle.size() < HttpServer::connectionLimit) idle.push_back(caller.connect());
    // While idle connections take up the whole limit, a further one is closed without a reply.
    EXPECT_EQ(poll(), "");
    // The server may notice the closed connections only after a while, so the test polls until it
    // gets an answer.
    for (const int socket : idle) ::close(socket);
    while (poll().empty()) std::this_thread::yield();
}

TEST(OperatorSettings, AreReadableOnlyByTheirOwner) {
    const struct {
        const char* brand;
        std::size_t endpoints;
        Json agentCodes;
    } cases[] = {{"tolvane_my_kiosk", 2, Json::array()},
                 {"fenwise", 2, {""}},
                 {"pordane", 2, {"agent1", "agent2", "agent3", "agent4", "agent5"}},
                 {"trennic", 8, {"agent1", "agent2", "agent3", "agent4", "agent5", "agent6"}}};
    // The folder doesn't exist yet; `writeSettings` creates it. All brands can share it, as each
    // file is named after its brand.
    const auto folder = std::filesystem::temp_directory_path() / ("settings_" + randomKey(16));
    for (const auto& c : cases) {
        SCOPED_TRACE(c.brand);
        // This operator is gone at the end of the statement, and only its file is examined.
        Operator({.brand = c.brand}).writeSettings(folder);
        const auto file = folder / (std::string(c.brand) + ".json");
        const auto settings = Json::parse(std::ifstream(file));
        EXPECT_EQ(settings.at("endpoints").size(), c.endpoints);
        EXPECT_EQ(settings.at("agentCodes"), c.agentCodes);
        EXPECT_TRUE(isHex(settings.at("clientKey").get<std::string>(), 40));
        using std::filesystem::perms;
        // Compared as a whole, so any further permission, for the group or for others, fails the
        // test.
        EXPECT_EQ(std::filesystem::status(file).permissions(), perms::owner_read | perms::owner_write);
    }
    std::filesystem::remove_all(folder);
}
}  // namespace
}  // namespace standin
