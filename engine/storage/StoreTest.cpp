/*
 * Tests stores and folder lookup on real files in a temporary folder, which the fixture empties
 * before and removes after each test. Stores outlive that: `Store::named` keeps them for the whole
 * process, and `root` is the same path in all tests of a run. So each test uses store names of its
 * own, as a reused one would answer with old values from memory.
 */
#include "engine/storage/Store.h"

#include <gtest/gtest.h>
#include <unistd.h>
#include <fstream>

namespace {

struct StoreTest : testing::Test {
    // The process number keeps test programs that run at the same time apart.
    std::filesystem::path root = testing::TempDir() + "store" + std::to_string(getpid());

    StoreTest() {
        std::filesystem::remove_all(root);
        std::filesystem::create_directories(root / "app" / "media");
        folders::set(root / "app", root / "storage");
    }
    ~StoreTest() override { std::filesystem::remove_all(root); }

    // The content of the file, as the next run would find it.
    std::string written(const std::string& name) {
        // Reads the disk, since a Store would answer from memory even if nothing had been written.
        std::ifstream file(root / "storage" / (name + ".json"));
        return {std::istreambuf_iterator<char>(file), {}};
    }
};

TEST_F(StoreTest, EveryCallerOfANameSharesTheValues) {
    Store::named("shared").set("volume", 0.5);
    Store::named("shared").set("name", "Aurelia");
    EXPECT_TRUE(Store::named("shared").flush());
    EXPECT_EQ(Store::named("shared").number("volume"), 0.5);
    EXPECT_NE(written("shared").find("Aurelia"), std::string::npos);
    EXPECT_FALSE(std::filesystem::exists(root / "storage" / "shared.json.new"));
}

TEST_F(StoreTest, OnlyTheOwnerMayReadTheFile) {
    using enum std::filesystem::perms;
    Store::named("own").set("username", "Aurelia");
    ASSERT_TRUE(Store::named("own").flush());
    EXPECT_EQ(std::filesystem::status(root / "storage" / "own.json").permissions(), owner_read | owner_write);
}

TEST_F(StoreTest, UnreadableAndNullValuesCountAsMissing) {
    std::filesystem::create_directories(root / "storage");
    // The files must exist before `named` is first called with their names, as a store reads its
    // file just once.
    std::ofstream(root / "storage" / "cut.json") << R"({"name": "Aure)";
    std::ofstream(root / "storage" / "nulls.json") << R"({"name": null, "list": [1]})";
    EXPECT_EQ(Store::named("cut").text("name"), std::nullopt);
    EXPECT_EQ(Store::named("nulls").text("name"), std::nullopt);
    EXPECT_EQ(Store::named("nulls").number("list"), std::nullopt);
}

TEST_F(StoreTest, AFullDiskLeavesTheOldValues) {
    Store& store = Store::named("full");
    store.set("name", "before");
    ASSERT_TRUE(store.flush());
    // A folder stands in the way of the temporary file.
    std::filesystem::create_directories(root / "storage" / "full.json.new");
    store.set("name", "after");
    EXPECT_FALSE(store.flush());
    // The store in memory already says "after"; the file must still hold what the last successful
    // flush wrote.
    EXPECT_NE(written("full").find("before"), std::string::npos);
}

TEST_F(StoreTest, PathsStayInTheirFolders) {
    // This file exists, so `find` must refuse it for its path and not because it is missing.
    std::ofstream(root / "outside.txt") << "x";
    std::ofstream(root / "app" / "media" / "inside.txt") << "x";
    EXPECT_TRUE(folders::find("media/inside.txt"));
    EXPECT_TRUE(folders::find("media/../media/inside.txt"));
    for (const char* path : {"../outside.txt", "media/../../outside.txt", "/etc/passwd", ""})
        EXPECT_FALSE(folders::find(path)) << path;
}

}  // namespace
