// Small named values that outlive the run.
#pragma once

#include <filesystem>
#include <memory>
#include <nlohmann/json_fwd.hpp>
#include <optional>
#include <string>
#include <string_view>

// Two roots: the application's (read-only) and the storage's. A relative path is looked for in that order.
namespace folders {
void set(std::filesystem::path application, std::filesystem::path storage);
void ofThisDevice(const std::string& name);  // where the program lies, and where it may keep things under that name
const std::filesystem::path& application();
const std::filesystem::path& storage();
std::optional<std::filesystem::path> find(const std::filesystem::path& relative);  // nothing outside the roots
}  // namespace folders

// One object a name, whoever asks: with copies, a volume change would erase the remembered login.
class Store {
public:
    static Store& named(std::string_view name);

    std::optional<std::string> text(std::string_view key) const;  // null and other types count as absent
    std::optional<double> number(std::string_view key) const;
    void set(std::string_view key, std::string_view text);
    void set(std::string_view key, const char* text) { set(key, std::string_view(text)); }
    void set(std::string_view key, double number);
    void erase(std::string_view key);
    bool flush();  // written whole to a temporary file and renamed; false: the old one stands

private:
    explicit Store(std::string file);
    struct State;
    std::shared_ptr<State> state;
};

// Protected storage for the remembered credential alone. Where the device has none, nothing is remembered.
namespace secrets {
void keepFor(std::string_view owner);  // the device has one key ring: from now on only this owner's keys are meant
std::optional<std::string> get(std::string_view key);
bool set(std::string_view key, std::string_view secret);
void erase(std::string_view key);
void keepInMemory();  // instead, until the program ends: for tests, which have no key ring
}  // namespace secrets
