#include "engine/net/Http.h"

#include "engine/display/Stage.h"
#include "engine/net/OneAnswer.h"

#include <fstream>
#include <gtest/gtest.h>
#include <optional>

namespace {

struct Case {
    const char*        name;
    std::string        answer;
    HttpReply::Outcome outcome;
    int                code;
    std::string        body;
};

const Case cases[] = {
    {"an answer", "HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\nok", HttpReply::answered, 200, "ok"},
    {"a refusal is an answer too", "HTTP/1.1 404 Gone\r\nContent-Length: 0\r\n\r\n", HttpReply::answered, 404, ""},
    {"hung up after reading", "", HttpReply::lost, 0, ""},
    {"cut off", "HTTP/1.1 200 OK\r\nContent-Length: 9\r\n\r\nok", HttpReply::lost, 200, "ok"},
    {"longer than allowed", "HTTP/1.1 200 OK\r\nContent-Length: 99\r\n\r\n" + std::string(99, 'x'), HttpReply::lost, 200, ""},
};

TEST(Http, TellsOnceWhatBecameOfACall) {
    for (const Case& c : cases) {
        SCOPED_TRACE(c.name);
        Stage     stage;
        OneAnswer server(c.answer);
        int       replies = 0;
        HttpReply last;
        http(stage.scope(), {.url = server.url(), .body = "bet", .largestBody = 20}, [&](const HttpReply& reply) {
            ++replies;
            last = reply;
        });
        EXPECT_EQ(replies, 0) << "not inside the call";
        stage.run(3);
        EXPECT_EQ(replies, 1);
        EXPECT_EQ(last.outcome, c.outcome);
        EXPECT_EQ(last.code, c.code);
        EXPECT_EQ(last.body, c.body);
        EXPECT_NE(server.received.find("\r\n\r\nbet"), std::string::npos);
    }
}

TEST(Http, KnowsWhenNobodyCanHaveSeenTheCall) {
    for (const char* url : {"http://127.0.0.1:1/api.php", "ftp://127.0.0.1/x", "http://", "https://127.0.0.1:1/"}) {
        SCOPED_TRACE(url);
        Stage                    stage;
        std::optional<HttpReply> reply;
        http(stage.scope(), {.url = url}, [&](const HttpReply& r) { reply = r; });
        stage.run(3);
        ASSERT_TRUE(reply);
        EXPECT_EQ(reply->outcome, HttpReply::notSent);
    }
}

TEST(Http, AClosedScopeHearsNothing) {
    Stage     stage;
    OneAnswer server("HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\nok");
    Scope     scope(stage.scope());
    bool      heard = false;
    http(scope, {.url = server.url()}, [&](const HttpReply&) { heard = true; });
    scope.close();
    stage.run(3);
    EXPECT_FALSE(heard);
}

TEST(Download, KeepsOnlyWhatCameWhole) {
    const auto folder = std::filesystem::path(testing::TempDir()) / "download";
    const auto file = folder / "packs" / "lobby.zip";
    const struct {
        const char* name;
        const char* answer;
        bool        kept;
        const char* content;
    } all[] = {
        {"whole", "HTTP/1.1 200 OK\r\nContent-Length: 3\r\n\r\nnew", true, "new"},
        {"cut off", "HTTP/1.1 200 OK\r\nContent-Length: 9\r\n\r\nbad", false, "new"},
        {"not there", "HTTP/1.1 404 Gone\r\nContent-Length: 3\r\n\r\nbad", false, "new"},
        {"too long", "HTTP/1.1 200 OK\r\nContent-Length: 6\r\n\r\ntoobig", false, "new"},
    };
    std::filesystem::remove_all(folder);
    for (const auto& c : all) {
        SCOPED_TRACE(c.name);
        Stage               stage;
        OneAnswer           server(c.answer);
        std::optional<bool> kept;
        download(stage.scope(), server.url(), file, 5, [](double) {}, [&](bool complete) { kept = complete; });
        stage.run(3);
        EXPECT_EQ(kept, c.kept);
        std::string content;
        std::getline(std::ifstream(file), content);
        EXPECT_EQ(content, c.content);
        EXPECT_FALSE(std::filesystem::exists(file.string() + ".part"));
    }
    std::filesystem::remove_all(folder);
}

}  // namespace
