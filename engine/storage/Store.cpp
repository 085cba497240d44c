/*
 * Keeps named values as a JSON object in memory, one for each file. `named` reads the file at the
 * first request and hands out the same Store from then on, so later changes to the file aren't
 * noticed. `set` and `erase` change memory only, until `flush` writes all values at once.
 */
#include "engine/storage/Store.h"

#include "engine/log.h"

#include <fstream>
#include <map>
#include <nlohmann/json.hpp>
#include <system_error>

struct Store::State {
    std::filesystem::path file;
    nlohmann::json values = nlohmann::json::object();
};

Store& Store::named(std::string_view name) {
    // A map doesn't move its elements when it grows, so the returned references stay valid. The
    // key is the full path: the same name in another storage folder is another Store.
    static std::map<std::filesystem::path, Store> stores;
    auto file = folders::storage() / (std::string(name) + ".json");
    const auto known = stores.find(file);
    return known != stores.end() ? known->second : stores.emplace(file, Store(file.string())).first->second;
}

Store::Store(std::string file) : state(std::make_shared<State>()) {
    state->file = std::move(file);
    // With exceptions off, a missing or broken file yields a discarded value, which is no object,
    // and the store starts empty.
    auto values = nlohmann::json::parse(std::ifstream(state->file), nullptr, false);
    if (values.is_object()) state->values = std::move(values);
}

std::optional<std::string> Store::text(std::string_view key) const {
    const auto found = state->values.find(key);
    if (found == state->values.end() || !found->is_string()) return std::nullopt;
    return found->get<std::string>();
}

std::optional<double> Store::number(std::string_view key) const {
    const auto found = state->values.find(key);
    if (found == state->values.end() || !found->is_number()) return std::nullopt;
    return found->get<double>();
}

void Store::set(std::string_view key, std::string_view text) { state->values[std::string(key)] = text; }
void Store::set(std::string_view key, double number) { state->values[std::string(key)] = number; }
void Store::erase(std::string_view key) { state->values.erase(std::string(key)); }

bool Store::flush() {
    std::error_code failed;
    std::filesystem::create_directories(state->file.parent_path(), failed);
    const auto fresh = std::filesystem::path(state->file.string() + ".new");
    {
        std::ofstream out(fresh, std::ios::trunc);
        std::error_code unsupported;  // ignored, since some disks don't support permissions
        using enum std::filesystem::perms;
        // Readable by its owner only, since it may name the player.
        std::filesystem::permissions(fresh, owner_read | owner_write, unsupported);
        // Invalid UTF-8 is replaced, since `dump` would otherwise throw.
        out << state->values.dump(2, ' ', false, nlohmann::json::error_handler_t::replace) << '\n';
        // Buffered text may not reach the disk before this, so the stream is checked after
        // closing.
        out.close();
        if (!out) failed = std::make_error_code(std::errc::io_error);
    }
    // Skipped after any failure, so that a half-written file doesn't replace the good one.
    if (!failed) std::filesystem::rename(fresh, state->file, failed);
    if (failed) logLine("Can't store " + state->file.filename().string() + ": " + failed.message());
    return !failed;
}
