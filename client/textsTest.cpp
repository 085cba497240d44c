/*
 * Checks how texts are looked up and what stands in for a missing one. The fixture writes a media
 * folder of its own, loads a small language file through the asset manager and then resets
 * `global`, so each test begins without error texts.
 */
#include "client/assets.h"
#include "client/global.h"
#include "engine/display/Stage.h"
#include "engine/storage/Store.h"

#include <gtest/gtest.h>
#include <unistd.h>
#include <fstream>

namespace fs = std::filesystem;

namespace {

class TextsTest : public testing::Test {
protected:
    TextsTest() {
        fs::create_directories(folder / "media" / "default");
        folders::set(folder, folder / "storage");
        // The blanks are there to be trimmed: the first login must become `LOGIN`, and the English
        // welcome must count as missing.
        write("default/lang.xml", R"(<?xml version="1.0"?><language>
            <lang name="eng"><login> LOGIN
            </login><welcome> </welcome></lang>
            <lang name="vi"><login>Đăng nhập</login></lang></language>)");
        assets.assetsManager.enqueue(folder / "media" / "default");
        // Loading advances with the stage's ticks, hence the loop that follows.
        assets.assetsManager.load(stage.scope(), [](double) {});
        while (assets.assetsManager.isLoading()) stage.tick();
        global = {};
    }
    ~TextsTest() override {
        assets.purge();
        fs::remove_all(folder);
    }

    void write(const std::string& name, std::string_view text) { std::ofstream(folder / "media" / name) << text; }

    // The process id keeps test processes that run at the same time out of each other's folder.
    const fs::path folder = fs::temp_directory_path() / ("texts" + std::to_string(getpid()));
    Stage stage;
};

TEST_F(TextsTest, FallBackToTheirKey) {
    const struct {
        const char *lang, *key, *translated, *text;
    } cases[] = {
        {"eng", "login", "LOGIN", "LOGIN"},
        {"vi", "login", "Đăng nhập", "Đăng nhập"},
        {"eng", "welcome", "welcome", ""},
        {"vi", "welcome", "welcome", ""},
        {"eng", "%", "%", ""},
        {"eng", "", "", ""},
        {"xx", "login", "login", ""},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.lang + std::string(" ") + c.key);
        global.lang = c.lang;
        EXPECT_EQ(langTranslate(c.key), c.translated);
        EXPECT_EQ(langText(c.key), c.text);
    }
}

TEST_F(TextsTest, ExplainErrorsInTheLanguageOfTheLastAttempt) {
    write("errmsg_eng.txt",
          R"({"full": "Table is full.", "late": "", "closed": "Too late", "closed": "No more bets"})");
    write("errmsg_vi.txt", R"({"full": "Bàn đã đầy."})");
    write("errmsg_th.txt", R"({"full": )");
    write("errmsg_id.txt", "[]");
    // The order matters, as each attempt starts from the texts that the last one left: th is
    // broken JSON, id is no object and zh-cn has no file, so all three keep the Vietnamese text.
    const struct {
        const char *lang, *full;
    } attempts[] = {{"", "full"},          {"eng", "Table is full."}, {"vi", "Bàn đã đầy."},    {"th", "Bàn đã đầy."},
                    {"id", "Bàn đã đầy."}, {"zh-cn", "Bàn đã đầy."},  {"eng", "Table is full."}};
    for (const auto& attempt : attempts) {
        loadErrors(attempt.lang);
        EXPECT_EQ(translateError("full"), attempt.full) << attempt.lang;
    }
    EXPECT_EQ(translateError("closed"), "No more bets") << "the later one wins";
    EXPECT_EQ(translateError("late"), "late");
    EXPECT_EQ(translateError("unheard"), "unheard");
}

}  // namespace
