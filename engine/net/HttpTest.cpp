/*
 * Sends real requests over the loopback interface and checks what the caller hears and which files
 * remain. A test makes a `Stage`, whose scope owns the transfers, and usually a `OneReplyServer`
 * with a fixed answer. Callbacks write into local variables, which are read after `runTicks`,
 * since replies arrive in ticks. Ticks wait for pending work, so the tests don't need to sleep
 * until a reply is there.
 */
#include "engine/net/Http.h"

#include "engine/display/Stage.h"
#include "engine/testing/OneReplyServer.h"

#include <gtest/gtest.h>
#include <openssl/ssl.h>

#include <fstream>
#include <memory>
#include <optional>

namespace {

TEST(Http, ReportsTheOutcomeOfACallOnce) {
    // `outcome` and `code` are independent: a reply that breaks off after its status line is
    // `lost` but still has code 200. The body is empty unless the outcome is `answered`.
    const struct {
        const char* name;
        std::string answer;
        HttpReply::Outcome outcome;
        int code;
        std::string body;
    } cases[] = {
        {"an answer", "HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\nok", HttpReply::answered, 200, "ok"},
        {"a refusal is an answer too", "HTTP/1.1 404 Gone\r\nContent-Length: 0\r\n\r\n", HttpReply::answered, 404, ""},
        {"hung up after reading", "", HttpReply::lost, 0, ""},
        {"cut off", "HTTP/1.1 200 OK\r\nContent-Length: 9\r\n\r\nok", HttpReply::lost, 200, ""},
        {"longer than allowed", "HTTP/1.1 200 OK\r\nContent-Length: 99\r\n\r\n" + std::string(99, 'x'), HttpReply::lost,
         200, ""},
        {"not HTTP", "ok", HttpReply::lost, 0, ""},
        {"too late", OneReplyServer::never, HttpReply::lost, 0, ""},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Stage stage;
        OneReplyServer server(c.answer);
        int replies = 0;
        HttpReply last;
        // Filled by `read`, which runs before `done`. It stays empty for failed calls, since
        // `read` isn't called for them.
        std::string readBefore;
        // The limit of 20 bytes lets "ok" through and stops the answer of 99. The silent server
        // gets a timeout of 50 ms to keep the test short.
        sendHttp(stage.scope(),
                 {.url = server.url(),
                  .body = "bet",
                  .timeoutMs = c.answer == OneReplyServer::never ? 50 : 5000,
                  .largestBody = 20,
                  .read = [&](const std::string& body) { readBefore = body; }},
                 [&](const HttpReply& reply) {
                     ++replies;
                     last = reply;
                 });
        EXPECT_EQ(replies, 0) << "not inside the call";
        stage.runTicks(3);
        EXPECT_EQ(replies, 1);
        EXPECT_EQ(last.outcome, c.outcome);
        EXPECT_EQ(last.code, c.code);
        EXPECT_EQ(last.body, c.body);
        EXPECT_EQ(readBefore, c.body);
        // The blank line ends the headers, so the body must follow it. The server got the request
        // even in the cases that end as `lost`, which is why that outcome mustn't be taken for
        // `notSent`.
        EXPECT_NE(server.received().find("\r\n\r\nbet"), std::string::npos);
    }
}

// Two addresses use port 1, where nothing is expected to listen, one has a scheme that isn't
// allowed, and one has no host. None of them gets as far as sending a request.
TEST(Http, KnowsWhenNoServerCanHaveGotTheCall) {
    for (const char* url : {"http://127.0.0.1:1/api.php", "ftp://127.0.0.1/x", "http://", "https://127.0.0.1:1/"}) {
        SCOPED_TRACE(url);
        Stage stage;
        std::optional<HttpReply> reply;
        sendHttp(stage.scope(), {.url = url}, [&](const HttpReply& r) { reply = r; });
        stage.runTicks(3);
        // Stops here if there is no reply, since the next line dereferences it.
        ASSERT_TRUE(reply);
        EXPECT_EQ(reply->outcome, HttpReply::notSent);
    }
}

TEST(Http, CallsNothingBackOnceItsScopeIsClosed) {
    Stage stage;
    OneReplyServer server("HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\nok");
    Scope scope(stage.scope());
    bool heard = false;
    sendHttp(scope, {.url = server.url()}, [&](const HttpReply&) { heard = true; });
    // Closes while the request is under way. The transfer may still finish, but its callback is
    // gone.
    scope.close();
    stage.runTicks(3);
    EXPECT_FALSE(heard);
    const OneReplyServer other("");
    // `sendHttp` returns at once for a closed scope, before it registers any work with the ticker.
    sendHttp(scope, {.url = other.url()}, [&](const HttpReply&) { heard = true; });
    EXPECT_FALSE(stage.ticker().hasPendingWork()) << "a closed scope drops new work";
}

// Answers a connection with TLS, with a certificate that no authority has signed.
std::string impersonate(int connection) {
    // The certificate is signed with its own key and is valid for an hour from now, so the missing
    // authority is the reason to refuse it, not its dates.
    const std::unique_ptr<EVP_PKEY, decltype(&EVP_PKEY_free)> key(EVP_EC_gen("P-256"), EVP_PKEY_free);
    const std::unique_ptr<X509, decltype(&X509_free)> paper(X509_new(), X509_free);
    X509_gmtime_adj(X509_getm_notBefore(paper.get()), 0);
    X509_gmtime_adj(X509_getm_notAfter(paper.get()), 3600);
    X509_set_pubkey(paper.get(), key.get());
    X509_sign(paper.get(), key.get(), EVP_sha256());
    const std::unique_ptr<SSL_CTX, decltype(&SSL_CTX_free)> context(SSL_CTX_new(TLS_server_method()), SSL_CTX_free);
    SSL_CTX_use_certificate(context.get(), paper.get());
    SSL_CTX_use_PrivateKey(context.get(), key.get());
    const std::unique_ptr<SSL, decltype(&SSL_free)> ssl(SSL_new(context.get()), SSL_free);
    SSL_set_fd(ssl.get(), connection);
    char request[100];
    // Returns what the client sent after the handshake. A failed handshake gives length 0, and so
    // does a failed read, whose negative result is raised to 0.
    return {request, std::size_t(SSL_accept(ssl.get()) == 1 ? std::max(0, SSL_read(ssl.get(), request, 100)) : 0)};
}

// The TCP connection succeeds here, but the handshake fails before the request is sent. So the
// outcome is `notSent`, and the body never leaves.
TEST(Http, SendsNothingToAServerWithoutAValidCertificate) {
    Stage stage;
    OneReplyServer server(impersonate);
    std::optional<HttpReply> reply;
    sendHttp(stage.scope(), {.url = "https://" + server.host, .body = "secret"},
             [&](const HttpReply& r) { reply = r; });
    stage.runTicks(3);
    ASSERT_TRUE(reply);
    EXPECT_EQ(reply->outcome, HttpReply::notSent);
    EXPECT_EQ(server.received(), "");
}

// The cases build on each other: the first stores "new", and each later one fails and must leave
// that file as it was. The limit is 5 bytes, so "toobig" with its 6 is refused.
TEST(Download, KeepsOnlyCompleteFiles) {
    const auto folder = std::filesystem::path(testing::TempDir()) / "download";
    const auto file = folder / "packs" / "lobby.zip";
    const struct {
        const char* name;
        const char* answer;
        bool kept;
        const char* content;
    } all[] = {
        {"whole", "HTTP/1.1 200 OK\r\nContent-Length: 3\r\n\r\nnew", true, "new"},
        {"cut off", "HTTP/1.1 200 OK\r\nContent-Length: 9\r\n\r\nbad", false, "new"},
        {"not there", "HTTP/1.1 404 Gone\r\nContent-Length: 3\r\n\r\nbad", false, "new"},
        {"too long", "HTTP/1.1 200 OK\r\nContent-Length: 6\r\n\r\ntoobig", false, "new"},
    };
    // Removes what an earlier run left, so that the first case also shows that missing folders are
    // created.
    std::filesystem::remove_all(folder);
    for (const auto& c : all) {
        SCOPED_TRACE(c.name);
        Stage stage;
        OneReplyServer server(c.answer);
        std::optional<bool> kept;
        download(
            stage.scope(), server.url(), file, 5, [](double) {}, [&](bool complete) { kept = complete; });
        stage.runTicks(3);
        EXPECT_EQ(kept, c.kept);
        std::string content;
        std::getline(std::ifstream(file), content);
        EXPECT_EQ(content, c.content);
        // Only the finished file may be in the folder. A temporary file that was left behind would
        // make it 2.
        EXPECT_EQ(std::distance(std::filesystem::directory_iterator(file.parent_path()), {}), 1) << "leftovers";
    }
    std::filesystem::remove_all(folder);
}

TEST(Download, GivesUpWhenDataOnlyTrickles) {
    const auto file = std::filesystem::path(testing::TempDir()) / "trickle.zip";
    // Must come before `download`, since the limit is read when the transfer is prepared. It holds
    // for the whole process, so it is set back below.
    setStallTimeout(1);
    Stage stage;
    const OneReplyServer server([](int connection) {
        std::string_view rest = "HTTP/1.1 200 OK\r\nContent-Length: 900\r\n\r\n";
        // One byte every 20 ms is at most 50 bytes a second, far below the 8192 that are required.
        // The 900 bytes would take 18 seconds, so the download can't complete before the limit of
        // one second applies.
        while (write(connection, rest.data(), rest.size()) > 0) {
            rest = "x";
            std::this_thread::sleep_for(std::chrono::milliseconds(20));
        }
        return std::string();
    });
    std::optional<bool> kept;
    download(stage.scope(), server.url(), file, 1000, {}, [&](bool complete) { kept = complete; });
    stage.runTicks(3);
    setStallTimeout(30);
    EXPECT_EQ(kept, false);
}

// Both downloads have the same target, and the first is abandoned while its server is silent. Its
// cleanup must not touch the temporary file of the second.
TEST(Download, AnAbandonedOneDoesNotHarmTheNext) {
    const auto file = std::filesystem::path(testing::TempDir()) / "left.zip";
    Stage stage;
    const OneReplyServer silent(OneReplyServer::never), server("HTTP/1.1 200 OK\r\nContent-Length: 3\r\n\r\nnew");
    Scope left(stage.scope());
    std::string heard;
    download(left, silent.url(), file, 5, {}, [&](bool) { heard += "left "; });
    left.close();
    download(stage.scope(), server.url(), file, 5, {}, [&](bool complete) { heard += complete ? "whole" : "failed"; });
    stage.runTicks(3);
    EXPECT_EQ(heard, "whole");
    // True only if the file existed, so this checks the result as well as cleaning up.
    EXPECT_TRUE(std::filesystem::remove(file));
}

}  // namespace
